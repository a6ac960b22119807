import { t } from '../../i18n'
import { ReportPeriod, type Bucket, type TransactionReport } from '../../services/spending'
import { toFils, type Fils } from '../../utils/amounts'

/** The deposits and expenses of one part of the period. */
export type Bar = { label: string; deposits: Fils; expenses: Fils }

const parts = {
  [ReportPeriod.Today]: ['00-4', '4-8', '8-12', '12-16', '16-20', '20-00'],
  [ReportPeriod.ThisWeek]: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  [ReportPeriod.ThisMonth]: ['Week 1', 'Week 2', 'Week 3', 'Week 4'],
}
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

function labelsOf(period: ReportPeriod): readonly string[] {
  if (period === ReportPeriod.ThisWeek)
    return weekdays.map((day) => t(`Transactions.${day as 'Sunday'}`))
  if (period === ReportPeriod.ThisMonth)
    return ([1, 2, 3, 4] as const).map((week) => t(`Transactions.Week${week}`))
  return parts[ReportPeriod.Today]
}

const valueOf = (buckets: Bucket[], key: string): Fils =>
  toFils(buckets.find(({ Key }) => Key.toLowerCase() === key.toLowerCase())?.Value ?? 0)

/** The bars of a report in chronological order. */
export function barsOf(period: ReportPeriod, report?: TransactionReport): Bar[] {
  const deposits = report?.Credit.MetaData ?? []
  const expenses = report?.Debit.MetaData ?? []
  if (period === ReportPeriod.ThreeMonths || period === ReportPeriod.Custom) {
    // The server sends the names of the months too, the latest first. One side may lack a month.
    const [longer, shorter] =
      deposits.length < expenses.length ? [expenses, deposits] : [deposits, expenses]
    const months = new Set([...longer, ...shorter].map(({ Key }) => Key))
    return [...months].reverse().map((label) => ({
      label,
      deposits: valueOf(deposits, label),
      expenses: valueOf(expenses, label),
    }))
  }
  const labels = labelsOf(period)
  return parts[period].map((key, index) => ({
    label: labels[index]!,
    deposits: valueOf(deposits, key),
    expenses: valueOf(expenses, key),
  }))
}

type Tick = { value: Fils; y: number }

/**
 * The labels of the axis: zero and the heights of the bars, the tallest first. Labels that would come
 * closer than `room` to another one are left out. `y` is the distance from the top.
 */
export function ticksOf(bars: Bar[], height: number, room = 20) {
  const top = Math.max(0, ...bars.map(({ deposits }) => deposits))
  const bottom = Math.max(0, ...bars.map(({ expenses }) => expenses))
  const scale = height / (top + bottom || 1)
  const zero = top + bottom ? top * scale : height
  const values = bars.flatMap(({ deposits, expenses }) => [deposits, -expenses])
  const ticks: Tick[] = []
  for (const value of [0, top, -bottom, ...values.sort((a, b) => Math.abs(b) - Math.abs(a))]) {
    const y = zero - value * scale
    if (ticks.every((tick) => Math.abs(tick.y - y) >= room)) ticks.push({ value, y })
  }
  return { ticks, zero, scale }
}
