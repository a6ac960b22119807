import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { i18n, t } from '../../i18n'
import { jordanNow, readDate, parseMonthFirst } from '../../utils/dates'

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

/** The server sends either "DD/MM/YYYY" with a 24-hour time, or "M/D/YYYY" with a 12-hour time. */
function read(date: string) {
  const dayFirst = dayjs(date, 'DD/MM/YYYY HH:mm:ss', 'en', true)
  return dayFirst.isValid() ? dayFirst : (parseMonthFirst(date) ?? readDate(date)?.result)
}

/** Time since the wallet was opened, such as "2 Years ago". Empty for an invalid date. */
export function joinedAgo(date = '', now = jordanNow().toDate()) {
  const opened = read(date)
  if (!opened) return ''
  const relativeTime = Object.fromEntries(words.map((word) => [word, t(`profile.Since.${word}`)]))
  const name = `since-${i18n.language}`
  return dayjs(opened)
    .locale(name, { name, relativeTime } as never)
    .from(now)
}
