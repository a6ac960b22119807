import { numberReplaceRegEx } from '../../utils/inputRules'

/** Months since the year 2000, of a card's "MM/YY" and of a day. */
const monthsOf = (expiry: string) => {
  const [month, year] = expiry.split('/').map(Number)
  return year! * 12 + month! - 1
}
const monthsNow = (now: Date) => (now.getFullYear() - 2000) * 12 + now.getMonth()

/** In its last month already: the card is offered a new one and can't pay by phone any more. */
export const isExpiring = (expiry: string, now = new Date()) => monthsNow(now) >= monthsOf(expiry)

/** Its last month is over, and so is the card. */
export const isExpired = (expiry: string, now = new Date()) => monthsNow(now) > monthsOf(expiry)

/** How many years from now a card can be valid. */
const MOST_YEARS = 5

/** No month, or a year too far from now, in a whole "MM/YY". */
export function isWrongExpiry(expiry: string, now = new Date()) {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(expiry)?.map(Number) ?? []
  const thisYear = now.getFullYear() % 100
  return !(month! >= 1 && month! <= 12 && year! >= thisYear && year! <= thisYear + MOST_YEARS)
}

/**
 * Writes the slash of "MM/YY" while the digits are typed. Deleting it takes the digit before it along,
 * which it would follow again otherwise.
 */
export function typeExpiry(typed: string, before = '') {
  const digits = numberReplaceRegEx(typed).slice(0, 4)
  const isSlashGone = before.endsWith('/') && typed === before.slice(0, -1)
  if (!/^[01]/.test(digits)) return ''
  if (digits.length < 2 || isSlashGone) return digits[0]!
  const month = Number(digits.slice(0, 2))
  return month >= 1 && month <= 12 ? `${digits.slice(0, 2)}/${digits.slice(2)}` : digits[0]!
}
