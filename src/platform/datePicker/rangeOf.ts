import { dayText } from '../../utils/dates'
import type { DatePickerProps } from './types'

/** Midnight of the day in local time. */
function toDate(text: string) {
  const [day, month, year] = text.split('/').map(Number)
  return new Date(year!, month! - 1, day)
}

/** The dates to choose from, and the one to begin with. */
export function rangeOf({ value, minimum, maximum }: Omit<DatePickerProps, 'onPick' | 'onCancel'>) {
  const first = toDate(minimum || '01/10/1920')
  const last = toDate(maximum || '01/10/2050')
  const wanted = value ? toDate(value) : toDate(dayText(new Date()))
  return { first, last, start: wanted < first ? first : wanted > last ? last : wanted }
}
