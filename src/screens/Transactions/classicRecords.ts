import Landmark from 'lucide/dist/esm/icons/landmark.mjs'
import type { TransactionRecord } from '../../services/transactions'
import { AppColors } from '../../shared/colors'
import { kindText } from '../../shared/kindText'
import type { Filter } from '../../shared/listFilter'
import { TransactionIconMap } from '../../shared/transactionIcons'
import { sentDinars, withCurrency } from '../../utils/amounts'
import { readDate, parseMonthFirst, formatDateTime, jordanNow } from '../../utils/dates'
import { contains } from '../../utils/search'

/** The kinds of transaction in the filter, as the server writes them. */
export const HistoryTypeChips = [
  'Cash In',
  'Corporate Payment',
  'QR Payment',
  'International Remittances',
  'Money Transfer',
  'Transfer Request',
  'Recharge',
  'eFAWATERcom Payment',
  'Merchant Credit',
  'Cash out',
  'Credit Card Payment',
  'Card Payment (Local)',
] as const
/** Sorts by reference, since the server numbers transactions in ascending order. */
export const latestFirst = (rows: TransactionRecord[]) =>
  [...rows].sort(({ TransactionReference: one }, { TransactionReference: other }) => {
    if (/^\d+$/.test(one) && /^\d+$/.test(other)) return Number(other) - Number(one)
    return one < other ? 1 : one > other ? -1 : 0
  })

export const searchRecords = (rows: TransactionRecord[], text: string) =>
  latestFirst(
    rows.filter(
      ({ Description, POS, TransactionReference }) =>
        contains([Description, kindText(Description), POS], text) ||
        TransactionReference.includes(text),
    ),
  )

/** "14 Mar 2026, 20:15". The server's month-first dates would be misread here. */
export function timeOf({ EntryDate }: TransactionRecord) {
  const at = parseMonthFirst(EntryDate)
  return at ? formatDateTime(at, 'short') : EntryDate
}

const dayOf = ({ EntryDate }: TransactionRecord) => {
  const [month, day, year] = EntryDate.split(/\D/).map(Number)
  return new Date(year!, month! - 1, day).getTime()
}

/**
 * Filters records by kind and date, grouped by kind. If only one day is given, the period starts a month
 * ago or ends today.
 */
export function filterRecords(rows: TransactionRecord[], filter: Filter, now = jordanNow()) {
  const { from, to, ticked } = filter
  const ofKinds = ticked.length
    ? ticked.flatMap((kind) => rows.filter(({ Description }) => contains([Description], kind)))
    : rows
  if (!from && !to) return ofKinds
  const first = from ? readDate(from)!.result : now.subtract(1, 'month')
  const last = to ? readDate(to)!.result : now
  return ofKinds.filter((row) => dayOf(row) >= first.valueOf() && dayOf(row) <= last.valueOf())
}

export const isIBANLike = ({ Description }: TransactionRecord) =>
  Description === 'Person to Person' || /iban|IBAN/.test(Description)

/** The icon for a record's description: by an exact match, otherwise by keywords in it. */
export function iconOf(record: TransactionRecord) {
  const { Description } = record
  if (isIBANLike(record)) return Landmark
  const named = TransactionIconMap.get(Description)
  if (named) return named
  if (Description.includes('International'))
    return TransactionIconMap.get('International Remittances')
  if (/ACT|PayMe/.test(Description)) return TransactionIconMap.get('ACTBILL')
  return undefined
}

/** An amount with its sign and colour. */
export function signedAmount({ TransactionAmount }: TransactionRecord) {
  const value = Number(TransactionAmount)
  return {
    text: withCurrency(`${value > 0 ? '+' : ''}${sentDinars(TransactionAmount)}`),
    color: value < 0 ? AppColors.errorRed : value > 0 ? AppColors.green : AppColors.gray,
    value,
  }
}
