import dayjs, { type Dayjs } from 'dayjs'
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

/** Formats a transaction's time. A time that can't be parsed is shown unchanged. */
export const timeText = (
  { time, CreationDate }: Pick<TransactionDetail, 'time' | 'CreationDate'>,
  format = 'DD/MM/YYYY hh:mm:ss A',
) => (Number.isNaN(time) ? CreationDate : dayjs(time).locale('en').format(format))
