import type { Fils } from '../../utils/amounts'
import { jordanNow } from '../../utils/dates'

/** Amount at the end of the gauge. */
const FULL: Fils = 7_000_000

/** Position of the needle, in whole percent. */
export const getPercentage = (spent: Fils) =>
  Math.round((Math.min(Math.max(spent, 0), FULL) / FULL) * 100)

const dayFormat = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: 'numeric',
  year: 'numeric',
})

/** First and last day of the month, such as "Jun 1, 2025 - Jun 30, 2025". */
export function getFormattedDateRange(today = jordanNow().toDate()) {
  const [year, month] = [today.getFullYear(), today.getMonth()]
  const ends = [new Date(year, month, 1), new Date(year, month + 1, 0)]
  return ends.map((date) => dayFormat.format(date)).join(' - ')
}
