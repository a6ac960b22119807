import dayjs, { type Dayjs } from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import { isRTL } from '../i18n'
import { figure } from './amounts'
import { debugLog } from './debugLog'
import { arabicToEnglishNumbers } from './inputRules'
import { serverNow } from './serverClock'

dayjs.extend(customParseFormat)

const fetchDateFormat = 'DD/MM/YYYY HH:mm'

/** Milliseconds that Jordan is ahead of UTC, all year round. */
const JORDAN_OFFSET = 3 * 3_600_000

/** The current time for the stored lists, with Latin digits in every language. */
export const getFetchDate = () => dayjs().locale('en').format(fetchDateFormat)

/** Whether a stored list must be fetched again: it is empty or older than 24 hours. */
export function getConditionResult({
  mainObject,
  array,
  date,
}: {
  mainObject?: object
  array: unknown[]
  date?: string
}) {
  if (!array.length || !mainObject || !Object.keys(mainObject).length) return true
  // An unreadable date does not cause a new fetch.
  return dayjs().diff(dayjs(date ?? '', fetchDateFormat, 'en', true), 'hour', true) > 24
}

/**
 * Formats a day as "DD/MM/YYYY" with Latin digits in every language, for passing days between
 * screens.
 */
export const dayText = (day: Date | Dayjs) => dayjs(day).locale('en').format('DD/MM/YYYY')

/** Formats a day as "05 Mar 2026", in English whatever the language. */
export const formatEnglishDay = (day: Date | Dayjs) =>
  figure(dayjs(day).locale('en').format('DD MMM YYYY'))

// Cached, since creating a formatter takes longer than rendering a whole list row.
const formatters = new Map<string, Intl.DateTimeFormat>()

/**
 * Formats a day or a time for display, with Latin digits: `formatDate(date, { weekday: 'long' })`.
 */
export function formatDate(date: Date, form: Intl.DateTimeFormatOptions) {
  const language = isRTL() ? 'ar-JO' : 'en-GB'
  const key = language + JSON.stringify(form)
  const formatter = formatters.get(key) ?? new Intl.DateTimeFormat(language, form)
  formatters.set(key, formatter)
  // iPhones can't be asked for Latin digits.
  const text = arabicToEnglishNumbers(formatter.format(date))
  // "AM" and "PM" in Arabic must not wrap to a line of their own.
  return text.replace(/ (?=[صم]$)/, '\u00A0')
}

/**
 * What a clock in Jordan shows at a time, whatever the phone's time zone. The server writes its times that
 * way, without an offset, so a time of the phone's that stands beside them is converted too.
 */
export const inJordan = (at: number) =>
  // Without its "Z" the text is read as the phone's own time.
  dayjs(new Date(at + JORDAN_OFFSET).toISOString().slice(0, -1))

/** The server's time in Jordan: it counts days by it, so "today" and "a month ago" start from here. */
export const jordanNow = () => inJordan(serverNow())

/** "1 January 2027 at 15:42", or in a list "1 Jan 2027, 15:42" */
export const formatDateTime = (at: Date, month: 'long' | 'short' = 'long') =>
  formatDate(at, {
    day: 'numeric',
    month,
    year: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
  })

const monthFirst = ['M/D/YYYY h:mm:ss A', 'M/D/YYYY hh:mm:ss A', 'MM/DD/YYYY HH:mm:ss']

/**
 * Parses "3/14/2026 04:05:00 PM" or "03/14/2026 16:05:00", for services that always put the month
 * first.
 */
export function parseMonthFirst(text: string) {
  const read = dayjs(text.trim(), monthFirst, 'en', true)
  return read.isValid() ? read.toDate() : undefined
}

/** The date formats of the server, in the order in which they are tried. */
export const dateFormats = [
  'DD/MM/yyyy',
  'MMM DD, YYYY',
  'M/D/YYYY hh:mm:ss A',
  'MM/DD/YYYY',
  'YYYY-MM-DD',
  'YYYY/MM/DD',
  'DD/MM/YYYY',
]
const times = ['', ' hh:mm:ss A', ' hh:mm A', ' HH:mm:ss', ' HH:mm']

/**
 * Parses a date with the first known format that fits the whole text. A time may follow. Returns
 * undefined for any other text.
 */
export function readDate(text?: string | null) {
  const given = (text ?? '').trim()
  // Only texts with a time zone are converted. All others are in Jordan's time already.
  if (/T.*(Z|[+-]\d\d:?\d\d)$/.test(given) && dayjs(given).isValid())
    return { result: inJordan(dayjs(given).valueOf()), format: 'YYYY-MM-DD' }
  const padded = given
    .replace(/(\d)T(\d)/, '$1 $2')
    .replace(/(:\d\d)\.\d+/, '$1')
    .replace(/^(\d\d?)-(\d\d?)-(\d{4})/, '$1/$2/$3')
    // The server sometimes omits the leading zero of days, months and hours.
    .replace(/\b\d\b/g, '0$&')
  for (const format of dateFormats) {
    const pattern = format.replace('yyyy', 'YYYY').replace('M/D/', 'MM/DD/')
    for (const time of times) {
      const result = dayjs(padded, pattern + time, 'en', true)
      if (result.isValid()) return { result, format }
    }
  }
}

/** Like `readDate`, but returns the current time in Jordan for an empty or unreadable text. */
export function getMoment(text?: string | null): { result: Dayjs; format: string } {
  const read = readDate(text)
  if (!read && text) debugLog('Unknown date format: using the current time instead')
  return read ?? { result: jordanNow(), format: 'DD/MM/YYYY hh:mm:ss A' }
}
