import type { Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  nonEmptyText,
  firstRow,
  required,
  number,
  or,
  record,
  rows,
  optionalText,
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

/** Both kinds of card have the same services, under names of their own. */
export type CardKind = 'DebitCard' | 'CreditCard'

/** How services name a card: most take its whole number, those of the phone's wallet the last digits. */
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

/** The prepaid cards, or null for a wallet without any: any code but 1 says so as well. */
export const getPrepaidCards = shows(
  ['cards'],
  async (query: CardsQuery): Promise<Answer<CardRecord[] | null>> => {
    const answer = await prepaidCards(query)
    const hasNone = answer.outcome === 'done' && !(answer.code === 1 && answer.data.length)
    return hasNone ? { ...answer, data: null } : answer
  },
)

/** Only a list that is there says that the holder has no credit card. */
export const getCreditCards = shows(
  ['cards'],
  privateService('VQ_CC_CardsList', 'TLP', ['Status'], required(rows(card))),
)

/** Where a card can be delivered. */
export const getAreas = privateService('VQ_GetAreas', 'TL', [], rows(lookupItem))

const art = record({
  programId: nonEmptyText,
  /** The picture's path on the server. */
  mainImage: optionalText,
  textColor: optionalText,
})
export type CardArt = ReadBy<typeof art>

/** What the cards of each programme look like. */
export const CardsInfo = () => CrudService.Get('Cards', art)

/** `Status` "2" activates the card, "3" freezes it. */
export const ChangeRudazaCardStatus = changes(
  ['cards'],
  privateService('ChangeRudazaCardStatus', 'TLP', ['CardNumber', 'Status']),
)

const riskLimit = record({
  /** "1" shops, "2" the internet, "3" cash machines */
  TransCode: nonEmptyText,
  /** "1" a day, "2" a month */
  PeriodCode: nonEmptyText,
  MaxAmount: or(number, 0),
  /** The most for one payment; it stands with the day's record. */
  AmountType: or(number, 0),
  /** The server's own name for the record. */
  RecoredCode: optionalText,
})
export type CardRiskLimitRecord = ReadBy<typeof riskLimit>

/** A credit card has records beside those that the client shows. */
const creditRiskLimits: Read<CardRiskLimitRecord[]> = (data) =>
  rows(record({ limit: riskLimit, InternetOrMail: optionalText }))(
    Array.isArray(data) ? data.map((limit) => ({ ...Object(limit), limit })) : data,
  )
    .filter(({ limit, InternetOrMail }) => (limit.TransCode === '2') === (InternetOrMail === 'I'))
    .map(({ limit }) => limit)

const limitMembers = [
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
  LimitPerPireod: or(number, 0),
  limitPerTrans: or(number, 0),
  RecoredCode: optionalText,
})
export type ContactlessLimitRecord = ReadBy<typeof contactlessLimit>

const contactlessMembers = [
  'ExpDate',
  'CardNumber',
  'AmountCumulativePerDay',
  'MaxAmount',
  'LocalOrInternational?',
  'RecoredCode',
  'AmountType?',
] as const
const atHome = { fixed: { LocalOrInternational: 'L', AmountType: '1' } }

/** What a card may spend. A limit that is written without its `RecoredCode` is a new one. */
export const limitServices = {
  DebitCard: {
    read: shows(
      ['cardLimits'],
      privateService('VQ_GetCardRiskLimit', 'TL', ['ExpDate', 'CardNumber'], rows(riskLimit)),
    ),
    readContactless: shows(
      ['cardLimits'],
      privateService(
        'VQ_GetContactlessLimit',
        'TL',
        ['ExpDate', 'CardNumber'],
        rows(contactlessLimit),
      ),
    ),
    write: privateService('VQ_SetCardlimits', 'TL', limitMembers),
    writeContactless: privateService(
      'VQ_SetContactlesslimits',
      'TL',
      contactlessMembers,
      undefined,
      atHome,
    ),
  },
  CreditCard: {
    read: shows(
      ['cardLimits'],
      privateService('VQ_CC_GetCardRiskLimit', 'TLN', ['CardNumber', 'ExpDate'], creditRiskLimits),
    ),
    readContactless: shows(
      ['cardLimits'],
      privateService(
        'VQ_CC_GetContactlessLimit',
        'TLN',
        ['CardNumber', 'ExpDate'],
        rows(contactlessLimit),
      ),
    ),
    write: privateService('VQ_CC_SetCardlimits', 'TL', limitMembers),
    writeContactless: privateService(
      'VQ_CC_SetContactlesslimits',
      'TL',
      contactlessMembers,
      undefined,
      atHome,
    ),
  },
}

/** Writes one or several limits of a card. One that fails speaks for all. */
export const saveLimits = changes(['cardLimits'], async (...writes: Promise<Answer>[]) => {
  const answers = await Promise.all(writes)
  return answers.find(({ outcome }) => outcome !== 'done') ?? answers[0]!
})

/** Of the code on the back of a card. */
export const CVV_LENGTH = 3

const pin = firstRow(record({ PIN: nonEmptyText }))

/** The card's PIN, for who knows the code on its back. */
export const ViewCardPIN = {
  DebitCard: privateService('VQ_ViewCardPIN', 'TL', ['ExpDate', 'CVV2', 'CardNumber'], pin),
  CreditCard: privateService('VQ_CC_ViewCardPIN', 'TL', ['CVV2', 'CardNumber', 'ExpDate'], pin),
}
/** What `ViewCardPIN` answers to a wrong code. */
export const WRONG_CVV = 'Error Getting PIN Data'

const changePin = (apiName: string) =>
  changes(
    [],
    privateService(apiName, 'TL', ['CVV2', 'CardNumber', 'ExpDate', 'FlagActivation', 'PinBlock']),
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
  /** Where it was paid. */
  POS: optionalText,
  EntryDate: optionalText,
})
export type CardTransaction = ReadBy<typeof transaction>

/** What a card paid in a range. One without payments comes as one row that says nothing. */
export const paymentsOf =
  <Row extends { CardBin: string; Description: string }>(row: Read<Row>): Read<Row[]> =>
  (data) => {
    const found = rows(row)(data)
    return found[0]?.CardBin && found[0].Description ? found : []
  }

/** Dates are "YYYY/MM/DD". */
const ofRange = ['CardNumber', 'FromDate', 'ToDate', 'PageNumber?', 'PageSize?'] as const
const firstPage = { PageNumber: '1', PageSize: '100' }

export const VQ_GetCardTransHistory = shows(
  ['transactions'],
  privateService('VQ_GetCardTransHistory', 'TL', ofRange, paymentsOf(transaction), {
    fixed: firstPage,
  }),
)

/** What the card has paid in a range, as the server writes it. */
export const GetCardSpendHistory = shows(
  ['transactions'],
  privateService(
    'VQ_GetCardSpendHistory',
    'TL',
    ofRange,
    record({ Amount: required(optionalText) }),
    {
      isFlat: true,
      fixed: firstPage,
    },
  ),
)

/** Takes the last four digits alone; the number is not known before. */
export const ConfirmCardAssociation = changes(
  ['cards'],
  privateService('VQ_ConfirmCardAssociation', 'TLN', [
    'CardNumber',
    'ExpDate',
    'NameonCard',
    'TempCustID',
  ]),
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
