import { paymentsOf } from './cards'
import { shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  fils,
  nonEmptyText,
  or,
  othersText,
  record,
  optionalText,
  text,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

const amount = or(fils, NaN)
/** An amount in dinars as the server writes it, without thousands separators. Empty if it is unknown. */
const repayment = or((value) => {
  fils(value)
  return text(value).replaceAll(',', '')
}, '')

/** The amounts of a credit card. An amount that the reply lacks is unknown. */
const figures = record({
  creditLimit: amount,
  availableBalance: amount,
  outstandingBalance: repayment,
  dueAmount: repayment,
  /** The next due date, "DD/MM/YYYY". */
  lastPaymentDate: optionalText,
})
export type CreditCardFullInfo = ReadBy<typeof figures>
/** All amounts unknown: before the first answer, and after a lost one. */
export const unknownFigures = figures({})

export const GetCreditCardDetails = shows(
  ['cards', 'balance'],
  privateService('VQ_CC_GetCardFullInfo', 'TLN', ['CardNumber', 'ExpDate'], figures, {
    success: 'data',
  }),
)

const transaction = record({
  merchantName: othersText,
  tranDate: optionalText,
  tranAmout: optionalText,
  EntryDate: optionalText,
  Description: othersText,
  CardBin: optionalText,
})
export type CreditCardTransaction = ReadBy<typeof transaction>

/** Dates are "DD/MM/YY". */
export const GetCreditCardTransactionHistory = shows(
  ['transactions'],
  privateService(
    'VQ_CC_GetCardTransactionHistory',
    'TLN',
    ['CardNumber', 'ExpDate', 'FromDate', 'ToDate'],
    paymentsOf(transaction),
    { success: 'one' },
  ),
)

/** Creates the statement of a month, "MM/YYYY". Returns its path on the server. */
export const SOACreditCard = (statement: {
  cardNumber: string
  cycleDate: string
  expDate: string
  languageID: '1' | '2'
}) => CrudService.Create('SOA/Create_CC_SOA', statement, nonEmptyText)
