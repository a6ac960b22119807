import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { i18n, t } from '../../i18n'
import { readDate, parseMonthFirst } from '../../utils/dates'

dayjs.extend(relativeTime)

const words = [
  'future',
  'past',
  's',
  'm',
  'mm',
  'h',
  'hh',
  'd',
  'dd',
  'M',
  'MM',
  'y',
  'yy',
] as const

/** The server writes the day first with 24 hours, or the month first with 12. */
function read(date: string) {
  const dayFirst = dayjs(date, 'DD/MM/YYYY HH:mm:ss', 'en', true)
  return dayFirst.isValid() ? dayFirst : (parseMonthFirst(date) ?? readDate(date)?.result)
}

/** How long ago a wallet was opened: "2 Years ago". Nothing for a date that can't be read. */
export function joinedAgo(date = '', now = new Date()) {
  const opened = read(date)
  if (!opened) return ''
  const relativeTime = Object.fromEntries(words.map((word) => [word, t(`profile.Since.${word}`)]))
  const name = `since-${i18n.language}`
  return dayjs(opened)
    .locale(name, { name, relativeTime } as never)
    .from(now)
}
