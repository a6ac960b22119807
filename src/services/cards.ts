import type { Fils } from '../utils/amounts'
import type { Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  anything,
  fils,
  nonEmptyText,
  firstRow,
  number,
  or,
  record,
  rows,
  optionalText,
  othersText,
  Unreadable,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'
import { lookupItem } from './lookups'

export const card = record({
  CardNumber: nonEmptyText,
  /** "MM/YY" */
  ExpiryDate: optionalText,
  NameOnCard: optionalText,
  /** "Active" or "Blocked"; anything else is inactive. */
  Status: optionalText,
  /** "007" is the pro card. */
  Program: optionalText,
})
export type CardRecord = ReadBy<typeof card>

/** Both kinds of cards have the same services under different names. */
export type CardKind = 'DebitCard' | 'CreditCard'

/**
 * The parameters that identify a card. Most services take the whole number, those of the phone's
 * own wallet the last digits.
 */
export const keyOf = ({
  CardNumber,
  ExpiryDate,
}: Pick<CardRecord, 'CardNumber' | 'ExpiryDate'>) => ({
  CardNumber,
  ExpDate: ExpiryDate.replace('/', ''),
  Las4Digit: CardNumber.slice(-4),
})

/** `Status` "0" asks for all cards. */
type CardsQuery = { Status: string }

const prepaidCards = privateService('RudazaCardsList', 'TLP', ['Status'], rows(card))

/**
 * The prepaid cards, or null for a wallet without any. A code other than 1 also means that there
 * are none.
 */
export const getPrepaidCards = shows(
  ['cards'],
  async (query: CardsQuery): Promise<Answer<CardRecord[] | null>> => {
    const answer = await prepaidCards(query)
    const hasNone = answer.outcome === 'done' && !(answer.code === 1 && answer.data.length)
    return hasNone ? { ...answer, data: null } : answer
  },
)

/** An empty list, and a success without one, mean that the holder has no credit card. */
export const getCreditCards = shows(
  ['cards'],
  privateService('VQ_CC_CardsList', 'TLP', ['Status'], rows(card), { success: 'list' }),
)

/** The areas to which cards are delivered. */
export const getAreas = privateService('VQ_GetAreas', 'TL', [], rows(lookupItem), {
  success: 'data',
})

const art = record({
  programId: nonEmptyText,
  /** The picture's path on the server. */
  mainImage: optionalText,
  textColor: optionalText,
})
export type CardArt = ReadBy<typeof art>

/** The design of the cards of each programme. */
export const CardsInfo = () => CrudService.Get('Cards', art)

/** `Status` "2" activates the card, "3" freezes it. */
export const ChangeRudazaCardStatus = changes(
  ['cards'],
  privateService('ChangeRudazaCardStatus', 'TLP', ['CardNumber', 'Status'], undefined, {
    success: 'one',
  }),
)

const riskLimit = record({
  /** "1" shops, "2" the internet, "3" cash machines */
  TransCode: nonEmptyText,
  /** "1" a day, "2" a month */
  PeriodCode: nonEmptyText,
  MaxAmount: or(fils, 0),
  /** The limit of a single payment. Only the record for the day has it. */
  AmountType: or(fils, 0),
  /** The server's id of the record. */
  RecoredCode: optionalText,
})
export type CardRiskLimitRecord = ReadBy<typeof riskLimit>

/** Records of prepaid cards that have no code are ignored. */
const debitRiskLimits: Read<CardRiskLimitRecord[]> = (data) =>
  rows(riskLimit)(data).filter(({ RecoredCode }) => RecoredCode)

/**
 * The reply also has records that the client does not show. The record for the internet is the one
 * with `InternetOrMail` "I"; those for shops and cash machines have another value there.
 */
const creditRiskLimits: Read<CardRiskLimitRecord[]> = (data) =>
  rows(record({ limit: riskLimit, InternetOrMail: optionalText }))(
    Array.isArray(data) ? data.map((limit) => ({ ...Object(limit), limit })) : data,
  )
    .filter(({ limit, InternetOrMail }) => (limit.TransCode === '2') === (InternetOrMail === 'I'))
    .map(({ limit }) => limit)

const limitParams = [
  'ExpDate',
  'CardNumber',
  'TransTypeCode',
  'PeriodCode',
  'MaxAmount',
  'InternetOrMail',
  'RecoredCode',
  'AmountType',
] as const

const contactlessLimit = record({
  LimitPerPireod: or(fils, 0),
  limitPerTrans: or(fils, 0),
  RecoredCode: optionalText,
})
export type ContactlessLimitRecord = ReadBy<typeof contactlessLimit>

const contactlessParams = [
  'ExpDate',
  'CardNumber',
  'AmountCumulativePerDay',
  'MaxAmount',
  'LocalOrInternational?',
  'RecoredCode',
  'AmountType?',
] as const
const localOnly = { fixed: { LocalOrInternational: 'L', AmountType: '1' } }

/** A card without limits has an empty list. */
const limits = { success: 'list' } as const

const read = {
  DebitCard: shows(
    ['cardLimits'],
    privateService('VQ_GetCardRiskLimit', 'TL', ['ExpDate', 'CardNumber'], debitRiskLimits, limits),
  ),
  CreditCard: shows(
    ['cardLimits'],
    privateService(
      'VQ_CC_GetCardRiskLimit',
      'TLN',
      ['CardNumber', 'ExpDate'],
      creditRiskLimits,
      limits,
    ),
  ),
}
const readContactless = {
  DebitCard: shows(
    ['cardLimits'],
    privateService(
      'VQ_GetContactlessLimit',
      'TL',
      ['ExpDate', 'CardNumber'],
      rows(contactlessLimit),
      limits,
    ),
  ),
  CreditCard: shows(
    ['cardLimits'],
    privateService(
      'VQ_CC_GetContactlessLimit',
      'TLN',
      ['CardNumber', 'ExpDate'],
      rows(contactlessLimit),
      limits,
    ),
  ),
}

const write = (kind: CardKind, apiName: string) =>
  changes([], privateService(apiName, 'TL', limitParams))

const writeContactless = (kind: CardKind, apiName: string) =>
  changes([], privateService(apiName, 'TL', contactlessParams, undefined, localOnly))

/**
 * The services for the spending limits of a card. Writing a limit without a `RecoredCode` creates a
 * new record.
 */
export const limitServices = {
  DebitCard: {
    read: read.DebitCard,
    readContactless: readContactless.DebitCard,
    write: write('DebitCard', 'VQ_SetCardlimits'),
    writeContactless: writeContactless('DebitCard', 'VQ_SetContactlesslimits'),
  },
  CreditCard: {
    read: read.CreditCard,
    readContactless: readContactless.CreditCard,
    write: write('CreditCard', 'VQ_CC_SetCardlimits'),
    writeContactless: writeContactless('CreditCard', 'VQ_CC_SetContactlesslimits'),
  },
}

/**
 * Combines the writes of several limits into one change. Returns the first answer that is not
 * `done`, if there is one.
 */
export const saveLimits = changes(['cardLimits'], async (...writes: Promise<Answer>[]) => {
  const answers = await Promise.all(writes)
  return answers.find(({ outcome }) => outcome !== 'done') ?? answers[0]!
})

/** The length of the security code on the back of a card. */
export const CVV_LENGTH = 3

const pin = firstRow(record({ PIN: nonEmptyText }))

/** Shows the PIN of a card. It needs the security code on the back of the card. */
export const ViewCardPIN = {
  DebitCard: privateService('VQ_ViewCardPIN', 'TL', ['ExpDate', 'CVV2', 'CardNumber'], pin, {
    success: 'one',
  }),
  CreditCard: privateService('VQ_CC_ViewCardPIN', 'TL', ['CVV2', 'CardNumber', 'ExpDate'], pin, {
    success: 'one',
  }),
}
/** The message of `ViewCardPIN` for a wrong security code. */
export const WRONG_CVV = 'Error Getting PIN Data'

const changePin = (apiName: string) =>
  changes(
    [],
    privateService(
      apiName,
      'TL',
      ['CVV2', 'CardNumber', 'ExpDate', 'FlagActivation', 'PinBlock'],
      undefined,
      { success: 'one' },
    ),
  )

export const ChangeCardPIN = {
  DebitCard: changePin('VQ_ChangeCardPIN'),
  CreditCard: changePin('VQ_CC_ChangeCardPIN'),
}

const transaction = record({
  CardBin: optionalText,
  Description: optionalText,
  TransactionReference: optionalText,
  TransactionAmount: optionalText,
  /** The place of the payment. */
  POS: othersText,
  EntryDate: optionalText,
})
export type CardTransaction = ReadBy<typeof transaction>

const payment = record({ CardBin: nonEmptyText, Description: nonEmptyText })

/**
 * Reads the payments of a card in a date range. When there are none, the server sends one row
 * without a card or a description.
 */
export const paymentsOf =
  <Row>(row: Read<Row>): Read<Row[]> =>
  (data) =>
    rows(anything)(data).some(or(payment, null)) ? rows(row)(data) : []

/** Dates are "YYYY/MM/DD". */
const dateRangeParams = ['CardNumber', 'FromDate', 'ToDate', 'PageNumber?', 'PageSize?'] as const
const firstPage = { PageNumber: '1', PageSize: '100' }

export const VQ_GetCardTransHistory = shows(
  ['transactions'],
  privateService('VQ_GetCardTransHistory', 'TL', dateRangeParams, paymentsOf(transaction), {
    fixed: firstPage,
    success: 'one',
  }),
)

/** A success without an amount means that nothing was spent, a refusal without one doesn't. */
const spending: Read<{ Amount: Fils }> = (reply) => {
  const { Response, Amount } = record({ Response: or(number, 0), Amount: optionalText })(reply)
  if (!Amount && Response <= 0) throw new Unreadable('no amount')
  return { Amount: fils(Amount || '0') }
}

/** The sum of the card's payments in a date range. */
export const GetCardSpendHistory = shows(
  ['transactions'],
  privateService('VQ_GetCardSpendHistory', 'TL', dateRangeParams, spending, {
    isFlat: true,
    fixed: firstPage,
  }),
)

/**
 * Links a card to the wallet. `CardNumber` has only its last four digits, since the client does not
 * know the rest yet.
 */
export const ConfirmCardAssociation = changes(
  ['cards'],
  privateService(
    'VQ_ConfirmCardAssociation',
    'TLN',
    ['CardNumber', 'ExpDate', 'NameonCard', 'TempCustID'],
    undefined,
    { success: 'one' },
  ),
)

export const CreateCardDeliveryRequest = changes(
  ['balance'],
  privateService(
    'VQ_CreateCardDeliveryRequest',
    'TLN',
    [
      'Address',
      'AreaID',
      'Dateofdelivery',
      'PaymentMethod',
      'PromoCode?',
      'RecieverFirstName',
      'RecieverFlag',
      'RecieverMobileNnumber',
      'RecieverSeconedName',
      'TransId?',
    ],
    undefined,
    { fixed: { TransId: '210' } },
  ),
)

export const RudazaVCardCreate = changes(['cards'], privateService('RudazaVCardCreate', 'TL'))
