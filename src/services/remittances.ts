import { done, type Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  amountText,
  nonEmptyText,
  mapped,
  or,
  record,
  rows,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'

// International remittances. Member names are the partner's, including its spelling mistakes.

export const codeItem = record({ Code: nonEmptyText, Description: optionalText })
export type CodeItem = ReadBy<typeof codeItem>

/**
 * A currency without a code is listed as well: choosing it shows a message that it is not
 * available.
 */
export const currency = record({ Code: optionalText, Description: nonEmptyText })

export const mexicoState = record({
  StateCode: nonEmptyText,
  StateDescription: nonEmptyText,
  CityData: or(
    rows(record({ Code: optionalText, CityCode: optionalText, CityDescription: nonEmptyText })),
    [],
  ),
})

/** `TemplateID` "0000" and "3400" stand for a service without a template. */
export const deliveryService = record({
  Code: nonEmptyText,
  Description: optionalText,
  TemplateID: optionalText,
})
export type DeliveryServiceItem = ReadBy<typeof deliveryService>

/** The options of a choice field. Other fields have a text here, or nothing. */
const expectedData: Read<CodeItem[] | string> = (value) =>
  Array.isArray(value) ? rows(codeItem)(value) : optionalText(value)

export const templateField = record({
  Code: nonEmptyText,
  DisplayName: optionalText,
  /** "COMBO" and "COMBO2" are choices, "DIGIT" takes digits, anything else is free text. */
  ExpectedDataType: optionalText,
  ExpectedData: expectedData,
  ExpectedDataCount: optionalText,
  /** "Yes" when the field must be answered. */
  ISMandatory: optionalText,
  ValDescription: optionalText,
})
/** `Value` is the holder's answer. */
export type DeliveryTemplateField = ReadBy<typeof templateField> & { Value?: string }

export const recipient = record({
  RecieverFirstName: nonEmptyText,
  RecieverMidName: optionalText,
  RecieverLastName: optionalText,
  DstCountryCode: optionalText,
  DstCountryName: optionalText,
  DstCurrencyCode: optionalText,
  Country_Iso_code: optionalText,
  CountryName: optionalText,
  RecieverStateDesc: optionalText,
  RecieverStateCode: optionalText,
  RecieverCity: optionalText,
  WU_DelivetyDesc: optionalText,
  WUCODE: optionalText,
  WU_TEMPLATEID: optionalText,
  /** The answers to the delivery template as JSON text. */
  Extradata: optionalText,
  RECIPIENT_RELATIONSHIP: optionalText,
  REASON_FOR_SENDING: optionalText,
})
export type IRRecipient = ReadBy<typeof recipient>

export const remittance = record({
  RefID: nonEmptyText,
  TransactionID: optionalText,
  RecieverFirstName: optionalText,
  RecieverLastName: optionalText,
  Amount: nonEmptyText,
  RecievedAmount: optionalText,
  /**
   * "AVAILABLE" until the money is collected. Until then the remittance can be cancelled or its
   * receiver's name corrected.
   */
  WUStatus: optionalText,
  /** "M/D/YYYY hh:mm:ss A" */
  Trxdate: optionalText,
  MTCN: optionalText,
  Dest_country: optionalText,
  MpayRefNumber: optionalText,
})
export type RemittanceHistoryItem = ReadBy<typeof remittance>

/** The server sends one row without an amount when there are no remittances. */
const remittances: Read<RemittanceHistoryItem[]> = (data) => {
  const isNone = Array.isArray(data) && data.length === 1 && !optionalText(Object(data[0]).Amount)
  return isNone ? [] : rows(remittance)(data)
}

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
  rows(currency),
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

export type SavedRecipients = {
  list: IRRecipient[]
  /** The holder must update their data before sending money abroad. */
  needsUpdate: boolean
}

/** The saved recipients, always in English. The server sends the code 0 when there are none. */
export const getRecipients = shows(['recipients'], async (): Promise<Answer<SavedRecipients>> => {
  const answer = await recipients({ LanguageID: '1' })
  if (answer.outcome === 'unknown') return answer
  const needsUpdate = answer.message.includes('Please update your information')
  if (answer.outcome === 'done') return { ...answer, data: { list: answer.data, needsUpdate } }
  return needsUpdate || answer.code === 0 ? done({ list: [], needsUpdate }) : answer
})

export const DeleteRemittanceRecipient = changes(
  ['recipients'],
  privateService('VQ_IR_DeleteRemitancerecipient', 'TL', [
    'CountryIsoCode',
    'CountryName',
    'Extradata',
    'RecieverFirstName',
    'RecieverLastName',
    'RecieverMidName',
    'WUCODE',
    'WUTEMPLATEID',
  ]),
)

const quote = mapped(
  record({
    wu_product: record({ code: optionalText }),
    SendAmount: amountText,
    RecievedAmount: amountText,
    fees: or(amountText, ''),
    TotalSendAmount: amountText,
    exchange_rate: optionalText,
  }),
  (item) => ({
    /** The delivery option that the quote is for. */
    product: item.wu_product.code,
    amount: item.SendAmount,
    /** In the receiver's currency. The other amounts are in dinars. */
    recipientGets: item.RecievedAmount,
    wuFees: item.fees,
    totalAmount: item.TotalSendAmount,
    /** The value of one dinar in the receiver's currency. */
    exchangeRate: item.exchange_rate,
  }),
)
export type RemittanceCalculation = ReadBy<typeof quote>

/**
 * Calculates the sent amount and the received one from either of them. The other one is passed as
 * "0".
 */
export const CalculateRemittanceAmount = privateService(
  'VQ_IR_CalculateRemitanceAmount',
  'TL',
  [
    'CityCode',
    'Des_Country_iso_code',
    'Des_currency_iso_code',
    'Recieved_Amount',
    'Send_Amount',
    'StateCode',
  ],
  rows(quote),
  { success: 'data' },
)

/** The reasons for a cancellation to choose from. */
export const getCancelReasons = privateService(
  'VQ_IR_GetCancelReasons',
  'TL',
  ['RefID'],
  rows(codeItem),
)

export const getRemittances = shows(
  ['remittances'],
  privateService('VQ_IR_GetRemittanceHistory', 'TLN', [], remittances),
)

export const CancelRemittance = changes(
  ['remittances', 'balance', 'transactions'],
  privateService('VQ_IR_CancelRemittance', 'TL', ['CancelReasonCode', 'RefID']),
)

/** Corrects the receiver's name. */
export const ModifyRemittance = changes(
  ['remittances'],
  privateService(
    'VQ_IR_ModifyRemittance',
    'TL',
    ['RecieverFirstName', 'RecieverMidName', 'RecieverLastName', 'RefID'],
    undefined,
    { success: 'one' },
  ),
)
