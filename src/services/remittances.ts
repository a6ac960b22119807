import { done, type Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  fils,
  filled,
  mapped,
  or,
  record,
  rows,
  text,
  word,
  type Read,
  type ReadBy,
} from './core/read'

// Money sent abroad. The member names are the partner's, its spelling included.

export const codeItem = record({ Code: filled, Description: word })
export type CodeItem = ReadBy<typeof codeItem>

/** One without a code is offered all the same: whoever picks it hears that it can't be sent. */
export const currency = record({ Code: word, Description: filled })

export const mexicoState = record({
  StateCode: filled,
  StateDescription: filled,
  CityData: or(rows(record({ Code: word, CityCode: word, CityDescription: filled })), []),
})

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

/** A holder who has sent nothing is answered with one row that has no amount. */
const remittances: Read<RemittanceHistoryItem[]> = (data) => {
  const isNone = Array.isArray(data) && data.length === 1 && !word(Object(data[0]).Amount)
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
  /** The holder must update the wallet's record before any money goes abroad. */
  needsUpdate: boolean
}

/** The saved recipients, always in English. A holder without any is answered with a zero. */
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

/** An amount in the server's own words, which the remittance and its receipt repeat. */
const amount: Read<string> = (value) => {
  fils(value)
  return text(value).trim()
}

const quote = mapped(
  record({
    wu_product: record({ code: word }),
    SendAmount: amount,
    RecievedAmount: amount,
    fees: or(amount, ''),
    TotalSendAmount: amount,
    exchange_rate: word,
  }),
  (item) => ({
    /** The delivery option that it is for. */
    product: item.wu_product.code,
    amount: item.SendAmount,
    /** In the receiver's currency, the others in dinars. */
    recipientGets: item.RecievedAmount,
    wuFees: item.fees,
    totalAmount: item.TotalSendAmount,
    /** What one dinar is worth. */
    exchangeRate: item.exchange_rate,
  }),
)
export type RemittanceCalculation = ReadBy<typeof quote>

/** What is sent and what arrives, by either of the two; the other one is "0". */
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
)

/** Why a remittance may be cancelled. */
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
  privateService('VQ_IR_ModifyRemittance', 'TL', [
    'RecieverFirstName',
    'RecieverMidName',
    'RecieverLastName',
    'RefID',
  ]),
)
