import dayjs, { type Dayjs } from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import { isRTL } from '../i18n'
import { figure } from './amounts'
import { debugLog } from './debugLog'

dayjs.extend(customParseFormat)

const fetchDateFormat = 'DD/MM/YYYY HH:mm'

/** Now, in Latin digits whatever the language, as the stored lists keep it. */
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
  // A date that was lost leaves the list in use.
  return dayjs().diff(dayjs(date ?? '', fetchDateFormat, 'en', true), 'hour', true) > 24
}

/** "DD/MM/YYYY" in Latin digits whatever the language, as screens hand days to each other. */
export const dayText = (day: Date | Dayjs) => dayjs(day).locale('en').format('DD/MM/YYYY')

/** "05 Mar 2026", as on paper: in English whatever the language. */
export const formatEnglishDay = (day: Date | Dayjs) =>
  figure(dayjs(day).locale('en').format('DD MMM YYYY'))

// Making one takes longer than all the rest of a list's row.
const writers = new Map<string, Intl.DateTimeFormat>()

/** A day or a time as people read it, in Latin digits: `writeDate(date, { weekday: 'long' })`. */
export function formatDate(date: Date, form: Intl.DateTimeFormatOptions) {
  const language = isRTL() ? 'ar-JO-u-nu-latn' : 'en-GB'
  const key = language + JSON.stringify(form)
  const writer = writers.get(key) ?? new Intl.DateTimeFormat(language, form)
  writers.set(key, writer)
  return writer.format(date)
}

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

/** Reads "3/14/2026 04:05:00 PM" or "03/14/2026 16:05:00": the month comes first beyond doubt. */
export function parseMonthFirst(text: string) {
  const read = dayjs(text.trim(), monthFirst, 'en', true)
  return read.isValid() ? read.toDate() : undefined
}

/** The forms in which the server writes dates, in the order in which they are tried. */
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
 * Reads a date in the first of the known forms that fits the whole text; a time may follow any of
 * them. Without one the answer is undefined, never a guess.
 */
export function readDate(text?: string | null) {
  const given = (text ?? '').trim()
  // A time that says its zone is the only kind that is not the phone's own.
  if (/T.*(Z|[+-]\d\d:?\d\d)$/.test(given) && dayjs(given).isValid())
    return { result: dayjs(given), format: 'YYYY-MM-DD' }
  const padded = given
    .replace(/(\d)T(\d)/, '$1 $2')
    .replace(/(:\d\d)\.\d+/, '$1')
    .replace(/^(\d\d?)-(\d\d?)-(\d{4})/, '$1/$2/$3')
    // Days, months and hours come with and without their leading zero.
    .replace(/\b\d\b/g, '0$&')
  for (const format of dateFormats) {
    const pattern = format.replace('yyyy', 'YYYY').replace('M/D/', 'MM/DD/')
    for (const time of times) {
      const result = dayjs(padded, pattern + time, 'en', true)
      if (result.isValid()) return { result, format }
    }
  }
}

/** Like `readDate`, with now in place of a text that is empty or cannot be read. */
export function getMoment(text?: string | null): { result: Dayjs; format: string } {
  const read = readDate(text)
  if (!read && text) debugLog('A date came in an unknown form; today stands in for it')
  return read ?? { result: dayjs(), format: 'DD/MM/YYYY hh:mm:ss A' }
}
