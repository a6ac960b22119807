import { privateService } from './core/defineService'
import { filled, or, record, rows, word, type Read, type ReadBy } from './core/read'

// Money sent abroad. The member names are the partner's, its spelling included.

export const codeItem = record({ Code: filled, Description: word })
export type CodeItem = ReadBy<typeof codeItem>

export const mexicoState = record({
  StateCode: filled,
  StateDescription: filled,
  CityData: or(rows(record({ Code: word, CityCode: word, CityDescription: filled })), []),
})
export type MexicoState = ReadBy<typeof mexicoState>

/** `TemplateID` "0000" and "3400" stand for a service without a template. */
export const deliveryService = record({ Code: filled, Description: word, TemplateID: word })
export type DeliveryServiceItem = ReadBy<typeof deliveryService>

/** The choices of a field; others have a text here, or nothing. */
const expectedData: Read<CodeItem[] | string> = (value) =>
  Array.isArray(value) ? rows(codeItem)(value) : word(value)

export const templateField = record({
  Code: filled,
  DisplayName: word,
  /** "COMBO" and "COMBO2" are choices, "DIGIT" takes digits, anything else is free text. */
  ExpectedDataType: word,
  ExpectedData: expectedData,
  ExpectedDataCount: word,
  /** "Yes" when the field must be answered. */
  ISMandatory: word,
  ValDescription: word,
})
/** `Value` is the holder's answer. */
export type DeliveryTemplateField = ReadBy<typeof templateField> & { Value?: string }

export const recipient = record({
  RecieverFirstName: filled,
  RecieverMidName: word,
  RecieverLastName: word,
  DstCountryCode: word,
  DstCountryName: word,
  DstCurrencyCode: word,
  Country_Iso_code: word,
  CountryName: word,
  RecieverStateDesc: word,
  RecieverStateCode: word,
  RecieverCity: word,
  WU_DelivetyDesc: word,
  WUCODE: word,
  WU_TEMPLATEID: word,
  /** The answers to the delivery template as JSON text. */
  Extradata: word,
  RECIPIENT_RELATIONSHIP: word,
  REASON_FOR_SENDING: word,
})
export type IRRecipient = ReadBy<typeof recipient>

export const remittance = record({
  RefID: filled,
  TransactionID: word,
  RecieverFirstName: word,
  RecieverLastName: word,
  Amount: filled,
  RecievedAmount: word,
  /** "AVAILABLE" until the money is fetched: it can still be cancelled or renamed. */
  WUStatus: word,
  /** "M/D/YYYY hh:mm:ss A" */
  Trxdate: word,
  MTCN: word,
  Dest_country: word,
  MpayRefNumber: word,
})
export type RemittanceHistoryItem = ReadBy<typeof remittance>

const codes = (apiName: string) => privateService(apiName, 'TL', [], rows(codeItem))

export const getDestCountries = codes('VQ_IR_GetDestCountry')
export const getUSAStates = codes('VQ_IR_GetUSAStates')
export const getRecipientRelationships = codes('VQ_IR_recipient_Relationship')
export const getSendingReasons = codes('VQ_IR_GetIRReasons')
export const getMexicoStates = privateService(
  'VQ_IR_GetMexicoCityState',
  'TL',
  [],
  rows(mexicoState),
)

export const getCountryCurrencies = privateService(
  'VQ_IR_GetCountrycurrencies',
  'TL',
  ['CountryCode'],
  rows(codeItem),
)
export const getDeliveryServices = privateService(
  'VQ_IR_GetDeliveryService',
  'TL',
  ['CountryCode', 'CurrencyCode'],
  rows(deliveryService),
)
export const getDeliveryTemplate = privateService(
  'VQ_IR_GetDeliveryTemplate',
  'TL',
  ['CountryCode', 'CurrencyCode', 'TemplateID'],
  rows(templateField),
)

const recipients = privateService(
  'VQ_IR_GetRemittancerecipient',
  'T',
  ['LanguageID'],
  rows(recipient),
)
/** The saved recipients, always in English. A refusal may ask to update the holder's record first. */
export const getRecipients = () => recipients({ LanguageID: '1' })

/** Why a remittance may be cancelled. */
export const getCancelReasons = privateService(
  'VQ_IR_GetCancelReasons',
  'TL',
  ['RefID'],
  rows(codeItem),
)

export const getRemittances = privateService(
  'VQ_IR_GetRemittanceHistory',
  'TLN',
  [],
  rows(remittance),
  { method: 'post' },
)
