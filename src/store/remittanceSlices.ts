import { isAccepted, type MWResponse } from '../services/bridge'
import { privateService } from '../services/defineService'
import { acceptedRowsOf, replyOf } from './payloads'
import { fetchSlice } from './slices'

export type CodeItem = { Code: string; Description: string }
export type MexicoState = {
  StateCode: string
  StateDescription: string
  CityData: { Code: string; CityCode: string; CityDescription: string }[]
}
/** `TemplateID` "0000" and "3400" stand for a service without a template. */
export type DeliveryServiceItem = CodeItem & { TemplateID: string }
export type DeliveryTemplateField = {
  Code: string
  DisplayName: string
  /** "COMBO" and "COMBO2" are choices, "DIGIT" takes digits, anything else is free text. */
  ExpectedDataType: string
  ExpectedData: CodeItem[] | string
  ExpectedDataCount: string
  /** "Yes" when the field must be answered. */
  ISMandatory: string
  ValDescription: string
  /** The answer. */
  Value?: string
}
export type IRRecipient = {
  RecieverFirstName: string
  RecieverMidName: string
  RecieverLastName: string
  DstCountryCode: string
  DstCountryName: string
  DstCurrencyCode: string
  Country_Iso_code: string
  CountryName: string
  RecieverStateDesc: string
  RecieverStateCode: string
  RecieverCity: string
  WU_DelivetyDesc: string
  WUCODE: string
  WU_TEMPLATEID: string
  /** The answers to the delivery template as JSON text. */
  Extradata: string
  RECIPIENT_RELATIONSHIP: string
  REASON_FOR_SENDING: string
}
export type RemittanceHistoryItem = {
  RefID: string
  TransactionID: string
  RecieverFirstName: string
  RecieverLastName: string
  Amount: string
  RecievedAmount: string
  /** "AVAILABLE" until the money is fetched: it can still be cancelled or renamed. */
  WUStatus: string
  /** "M/D/YYYY hh:mm:ss A" */
  Trxdate: string
  MTCN: string
  Dest_country: string
  MpayRefNumber: string
}

/** Lists that seldom change. */
const reference = <Key extends string, Field extends string, Row>(
  action: string,
  key: Key,
  field: Field,
  apiName: string,
  initial: Row[],
) =>
  fetchSlice(key, `InternationalRemittances/${action}`, {
    field,
    initial,
    call: privateService<Record<never, never>, Row[]>(apiName, 'TL'),
    map: acceptedRowsOf,
    freshFor24Hours: (rows) => rows,
  })

export const fetchDestCountry = reference(
  'fetchDestCountry',
  'destCountry',
  'DestCountry',
  'VQ_IR_GetDestCountry',
  [] as CodeItem[],
)
export const fetchUSAStates = reference(
  'fetchUSAStates',
  'usaStates',
  'USAStates',
  'VQ_IR_GetUSAStates',
  [] as CodeItem[],
)
export const fetchMexicoCityStates = reference(
  'fetchMexicoCityStates',
  'mexicoCityStates',
  'MexicoCityState',
  'VQ_IR_GetMexicoCityState',
  [] as MexicoState[],
)
export const fetchRecipientRelationship = reference(
  'fetchRecipientRelationship',
  'recipientRelationship',
  'RecipientRelationship',
  'VQ_IR_recipient_Relationship',
  [] as CodeItem[],
)
export const fetchReasons = reference(
  'fetchReasons',
  'irReasons',
  'IRReasons',
  'VQ_IR_GetIRReasons',
  [] as CodeItem[],
)

export const fetchCountryCurrencies = fetchSlice(
  'countryCurrencies',
  'InternationalRemittances/fetchCountryCurrencies',
  {
    field: 'CountryCurrencies',
    initial: [] as CodeItem[],
    call: privateService<{ CountryCode: string }, CodeItem[]>('VQ_IR_GetCountrycurrencies', 'TL'),
    map: acceptedRowsOf,
  },
)

export const fetchDeliveryService = fetchSlice(
  'deliveryService',
  'InternationalRemittances/fetchDeliveryService',
  {
    field: 'DeliveryService',
    initial: [] as DeliveryServiceItem[],
    call: privateService<{ CountryCode: string; CurrencyCode: string }, DeliveryServiceItem[]>(
      'VQ_IR_GetDeliveryService',
      'TL',
    ),
    map: acceptedRowsOf,
  },
)

export const fetchDeliveryTemplate = fetchSlice(
  'deliveryTemplate',
  'InternationalRemittances/fetchDeliveryTemplate',
  {
    field: 'DeliveryTemplate',
    initial: {} as Partial<MWResponse<DeliveryTemplateField[]>>,
    call: privateService<
      { CountryCode: string; CurrencyCode: string; TemplateID: string },
      DeliveryTemplateField[]
    >('VQ_IR_GetDeliveryTemplate', 'TL'),
    map: (reply) => (isAccepted(reply) ? reply : {}),
  },
)

/** Keeps the whole reply: its `Msg` may ask for an update of the holder's record first. */
export const fetchRemittanceRecipient = fetchSlice(
  'remittanceRecipients',
  'InternationalRemittances/fetchRemittanceRecipient',
  {
    field: 'RemittanceRecipient',
    initial: {} as Partial<MWResponse<IRRecipient[]>>,
    call: privateService<Record<never, never>, IRRecipient[]>('VQ_IR_GetRemittancerecipient', 'T', {
      LanguageID: '1',
    }),
    map: replyOf,
    ofHolder: true,
  },
)

const cancelReasonsOf = privateService<{ RefID: string }, CodeItem[]>(
  'VQ_IR_GetCancelReasons',
  'TL',
)
export const fetchCancelReasons = fetchSlice(
  'cancelReasons',
  'InternationalRemittances/fetchCancelReasons',
  {
    field: 'IRCancelReasons',
    initial: [] as CodeItem[],
    call: ({ RefID }: { RefID: string }) => cancelReasonsOf({ RefID }),
    map: acceptedRowsOf,
  },
)

export const fetchRemittanceHistory = fetchSlice(
  'irRemittanceHistory',
  'InternationalRemittances/fetchRemittanceHistory',
  {
    field: 'IRRemittanceHistory',
    initial: [] as RemittanceHistoryItem[],
    call: privateService<Record<never, never>, RemittanceHistoryItem[]>(
      'VQ_IR_GetRemittanceHistory',
      'TLN',
      {},
      'post',
    ),
    map: acceptedRowsOf,
    ofHolder: true,
  },
)
