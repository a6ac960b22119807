import type { Dayjs } from 'dayjs'
import { ReportPeriod, type TransactionDetail } from '../../services/spending'
import { dayText, readDate, jordanNow } from '../../utils/dates'

const starts: Record<ReportPeriod, (today: Dayjs) => Dayjs> = {
  [ReportPeriod.Today]: (today) => today,
  // Weeks begin on Sunday in both languages.
  [ReportPeriod.ThisWeek]: (today) => today.subtract(today.day(), 'day'),
  [ReportPeriod.ThisMonth]: (today) => today.startOf('month'),
  [ReportPeriod.ThreeMonths]: (today) => today.startOf('month').subtract(2, 'month'),
  [ReportPeriod.Custom]: (today) => today,
}

/** The first day of a period and today, as "DD/MM/YYYY". */
export const daysOf = (period: ReportPeriod, today = jordanNow()): [string, string] => [
  dayText(starts[period](today)),
  dayText(today),
]

/** Formats the first and last day as "Oct 01,2026 - Dec 17,2026", in English in both languages. */
export const rangeLabel = (days: readonly string[]) =>
  days.map((day) => readDate(day)!.result.locale('en').format('MMM DD,YYYY')).join(' - ')

/** A transaction's time with all zeros: "05/03/2026 04:07:09 PM". */
export const timeText = ({ CreationDate }: Pick<TransactionDetail, 'CreationDate'>) =>
  CreationDate.replace(/\b\d\b/g, '0$&')

/** The same with the month first. */
export const monthFirst = (time: string) => time.replace(/^(\d\d)\/(\d\d)/, '$2/$1')
