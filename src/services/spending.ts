import { toFils } from '../utils/amounts'
import { done, mapAnswer, type Answer } from './core/answer'
import { shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  amountText,
  anything,
  flag,
  nonEmptyText,
  mapped,
  number,
  or,
  record,
  rows,
  optionalText,
  othersText,
  someLists,
  Unreadable,
  type Read,
  type ReadBy,
} from './core/read'

/** The server calculates the dates of the first four itself. */
export const ReportPeriod = {
  Today: 1,
  ThisWeek: 2,
  ThisMonth: 3,
  ThreeMonths: 4,
  Custom: 5,
} as const
export type ReportPeriod = (typeof ReportPeriod)[keyof typeof ReportPeriod]

/** The type of transactions that a page shows. */
export const CategoryPageType = { Expenses: 1, Deposits: 2 } as const
export type CategoryPageType = (typeof CategoryPageType)[keyof typeof CategoryPageType]

/**
 * Parses "14/03/2026 4:05:00 PM" to milliseconds; NaN for any other text. They only put transactions in order, so
 * they count as UTC, which skips no hour in summer. It uses no date library, which would be slow for the
 * transactions of a year.
 */
function timeOf(text: string) {
  const parts = /^(\d\d?)\/(\d\d?)\/(\d{4}) (\d\d?):(\d\d):(\d\d) ([AP])M$/i.exec(text.trim())
  if (!parts) return NaN
  const [day, month, year, hour, minute, second] = parts.slice(1, 7).map(Number) as [
    number,
    number,
    number,
    number,
    number,
    number,
  ]
  const isAfternoon = /p/i.test(parts[7]!)
  const hours = (hour % 12) + (isAfternoon ? 12 : 0)
  return Date.UTC(year, month - 1, day, hours, minute, second)
}

const transactionDetail = mapped(
  record({
    ID: nonEmptyText,
    /** The kind of transaction, which selects its icon. */
    IconName: optionalText,
    /** The displayed name of the transaction. */
    SubCategory: optionalText,
    CreationDate: optionalText,
    Amount: amountText,
    TransactionType: optionalText,
    CategoryId: optionalText,
    BParty: othersText,
    BalanceAfter: optionalText,
    IsReversed: optionalText,
    MerchantName: othersText,
    /** Whether the holder may send the money back. */
    ReturnFlag: or(flag, false),
    REFERENCE: optionalText,
    SENDERINFO: othersText,
  }),
  (row) => ({ ...row, time: timeOf(row.CreationDate) }),
)
export type TransactionDetail = ReadBy<typeof transactionDetail>

export const isExpense = ({ TransactionType }: Pick<TransactionDetail, 'TransactionType'>) =>
  TransactionType === 'Debit'

const pair = record({ Key: nonEmptyText, Value: nonEmptyText })
const bucket = record({ Key: nonEmptyText, Value: or(number, 0) })
export type Bucket = ReadBy<typeof bucket>

const totals = record({
  TotalAmount: or(number, NaN),
  Categories: or(rows(pair), []),
  MetaData: or(rows(bucket), []),
})
export type TransactionTotals = ReadBy<typeof totals> & { TransactionDetails: TransactionDetail[] }

const noTotals: TransactionTotals = {
  TotalAmount: 0,
  TransactionDetails: [],
  Categories: [],
  MetaData: [],
}
const detailsOf = (part: unknown) => rows(transactionDetail)(Object(part).TransactionDetails)
const bothDetails = someLists({ Credit: detailsOf, Debit: detailsOf })
const report = (data: unknown) => {
  const parts = record({ Credit: anything, Debit: anything })(data)
  // Either part may be null, but a record without both members is no report.
  if (parts.Credit === undefined && parts.Debit === undefined) throw new Unreadable('no report')
  const details = bothDetails(parts)
  const partOf = (name: keyof typeof parts): TransactionTotals =>
    parts[name] ? { ...totals(parts[name]), TransactionDetails: details[name] } : noTotals
  return { Credit: partOf('Credit'), Debit: partOf('Debit') }
}

/**
 * Sorts by time, newest first. Rows with the same time keep their order, and those without a time
 * come last.
 */
export const newestFirst = (details: TransactionDetail[]) =>
  [...details].sort((one, other) => (other.time || 0) - (one.time || 0))

export type TransactionReport = ReadBy<typeof report> & {
  /** The transactions of both types, newest first. */
  all: TransactionDetail[]
}

/** Returns `nothing` for a refusal without a reason: that is how the server says that nothing was spent. */
async function orNothing<Data>(call: Promise<Answer<Data>>, nothing: Data): Promise<Answer<Data>> {
  const answer = await call
  const isNothing = answer.outcome === 'refused' && answer.code === 0 && !answer.message
  return isNothing ? done(nothing) : answer
}

const noReport = { Credit: noTotals, Debit: noTotals }

/** When both totals are 0 the report is empty. */
const reportOf = async (call: Promise<Answer<ReadBy<typeof report>>>) =>
  mapAnswer(await orNothing(call, noReport), (data): TransactionReport => {
    const isEmpty = data.Credit.TotalAmount === 0 && data.Debit.TotalAmount === 0
    const { Credit, Debit } = isEmpty ? noReport : data
    const all = newestFirst([...Credit.TransactionDetails, ...Debit.TransactionDetails])
    return { Credit, Debit, all }
  })

/** The dates are not sent, since the server calculates them from the period's code. */
const history = privateService(
  'VQ_GetTransactionHistoryV2',
  'TP',
  ['TransactionDate', 'FromDate?', 'ToDate?', 'LanguageID'],
  report,
)
const historyByCategory = privateService(
  'VQ_GetTransactionHistoryByCategoryV2',
  'TP',
  ['TransactionDate', 'TransactionType', 'CategoryId', 'FromDate?', 'ToDate?', 'LanguageID'],
  report,
)
const historyBySubCategory = privateService(
  'VQ_GetTransactionHistoryBySubCategory',
  'TLP',
  ['TransactionDate', 'TransactionType', 'MccSubCategoryId', 'FromDate?', 'ToDate?'],
  report,
)

type Side = { TransactionDate: ReportPeriod; TransactionType: CategoryPageType }

export const GetTransactionHistory = shows(['transactions'], (TransactionDate: ReportPeriod) =>
  reportOf(history({ TransactionDate })),
)
export const GetTransactionHistoryByCategory = shows(
  ['transactions'],
  (asked: Side & { CategoryId: string }) => reportOf(historyByCategory(asked)),
)
/** Card payments to one group of merchants. */
export const GetTransactionHistoryBySubCategory = shows(
  ['transactions'],
  (asked: Side & { MccSubCategoryId: string }) => reportOf(historyBySubCategory(asked)),
)

/** A category with its share of the expenses or deposits in a period. */
export type SpendingGroup = {
  id: string
  name: string
  TransactionCount?: number
  TotalAmount: string
  /** 0 to 100 */
  TotalPercentageValue?: number
}
export type CategorySummary = { total: string; groups: SpendingGroup[] }

const nothingSpent: CategorySummary = { total: '0', groups: [] }

const sums = record({
  CategoryTotalAmount: or(amountText, ''),
  CategoryTotalPercentage: or(number, NaN),
})
const figures = record({
  TransactionCount: or(number, undefined),
  TotalAmount: or(amountText, ''),
  TotalPercentageValue: or(number, undefined),
})

/** The two services use different member names for the same data. */
const summaryBy =
  (list: string, id: string, name: string): Read<CategorySummary> =>
  (data) => {
    const { CategoryTotalAmount: total, CategoryTotalPercentage } = sums(data)
    if (toFils(total) === 0 && CategoryTotalPercentage === 0) return nothingSpent
    const group = (row: unknown) => ({
      id: nonEmptyText(Object(row)[id]),
      name: othersText(Object(row)[name]),
      ...figures(row),
    })
    return { total, groups: rows(group)(Object(data)[list]) }
  }

const categories = privateService(
  'VQ_GetCategoriesByType',
  'TP',
  ['TransactionDate', 'TransactionType', 'FromDate?', 'ToDate?', 'LanguageID'],
  summaryBy('Categories', 'CategoryID', 'CategoryName'),
)
const subCategories = privateService(
  'VQ_GetSubCategoriesByCategoryCards',
  'TLP',
  ['TransactionDate', 'TransactionType', 'CategoryId', 'FromDate?', 'ToDate?'],
  summaryBy('SubCategories', 'MccSubCategoryId', 'MccCat'),
)

export const GetCategoriesByType = shows(['transactions'], (asked: Side) =>
  orNothing(categories(asked), nothingSpent),
)
/** Card payments by groups of merchants. */
export const GetSubCategoriesByCategory = shows(
  ['transactions'],
  (asked: Side & { CategoryId: string }) => orNothing(subCategories(asked), nothingSpent),
)

const returnReason = record({ Code: nonEmptyText, Description: optionalText })

/** The reasons for returning a payment to choose from. */
export const GetReasonReturnPay = privateService(
  'VQ_GetReasonReturnPay',
  'T',
  ['LanguageID'],
  rows(returnReason),
  { success: 'one' },
)

/** A single transaction with all its details. */
export const GetTransactionByID = shows(
  ['transactions'],
  privateService(
    'VQ_GetTransactionByID',
    'TLP',
    ['TransactionDate', 'ID', 'FromDate?', 'ToDate?'],
    anything,
  ),
)
export const GetTransactionHistoryByTransactionType = shows(
  ['transactions'],
  privateService(
    'VQ_GetTransactionHistoryByTransactionType',
    'TLP',
    ['TransactionDate', 'TransactionType', 'FromDate?', 'ToDate?'],
    anything,
  ),
)
