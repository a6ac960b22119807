import { jordanNow } from '../../utils/dates'
import { numberReplaceRegEx } from '../../utils/inputRules'

/** Months from January 2000 to an expiry date "MM/YY". */
const monthsOf = (expiry: string) => {
  const [month, year] = expiry.split('/').map(Number)
  return year! * 12 + month! - 1
}
const monthsNow = (now: Date) => (now.getFullYear() - 2000) * 12 + now.getMonth()

/** True from the card's last month on: it can be renewed, and can't be used for tap to pay. */
export const isExpiring = (expiry: string, now = jordanNow().toDate()) =>
  monthsNow(now) >= monthsOf(expiry)

/** True after the card's last month. */
export const isExpired = (expiry: string, now = jordanNow().toDate()) =>
  monthsNow(now) > monthsOf(expiry)

const MAX_YEARS_AHEAD = 5

/** True if a complete "MM/YY" has no valid month, is past, or is too many years ahead. */
export function isWrongExpiry(expiry: string, now = jordanNow().toDate()) {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(expiry)?.map(Number) ?? []
  const thisYear = now.getFullYear() % 100
  return !(month! >= 1 && month! <= 12 && year! >= thisYear && year! <= thisYear + MAX_YEARS_AHEAD)
}

/**
 * Adds the slash of "MM/YY" while the digits are typed. Deleting the slash deletes the digit before it
 * too, or else the slash would be added again at once.
 */
export function typeExpiry(typed: string, before = '') {
  const digits = numberReplaceRegEx(typed).slice(0, 4)
  const isSlashDeleted = before.endsWith('/') && typed === before.slice(0, -1)
  if (!/^[01]/.test(digits)) return ''
  if (digits.length < 2 || isSlashDeleted) return digits[0]!
  const month = Number(digits.slice(0, 2))
  return month >= 1 && month <= 12 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits[0]!
}
