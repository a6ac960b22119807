import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { ReportPeriod, type TransactionReport } from '../../services/spending'
import type { TransactionRecord } from '../../services/transactions'
import { barsOf, ticksOf } from './chartBars'
import { filterRecords, latestFirst, signedAmount } from './classicRecords'
import { daysOf, rangeLabel, timeText } from './periods'
import { splitError, sharesOf } from './split'

test.each([
  [ReportPeriod.ThisWeek, '2026-03-08', 'Mar 08,2026 - Mar 08,2026'],
  [ReportPeriod.ThisWeek, '2026-03-14', 'Mar 08,2026 - Mar 14,2026'],
  [ReportPeriod.ThisMonth, '2026-03-01', 'Mar 01,2026 - Mar 01,2026'],
  [ReportPeriod.ThreeMonths, '2026-12-17', 'Oct 01,2026 - Dec 17,2026'],
  [ReportPeriod.ThreeMonths, '2026-03-31', 'Jan 01,2026 - Mar 31,2026'],
])('period %s on %s is %s', (period, today, label) =>
  expect(rangeLabel(daysOf(period, dayjs(today)))).toBe(label),
)

test.each([
  ['05/03/2026 4:07:09 PM', '05/03/2026 04:07:09 PM'],
  ['05/03/2026 12:00:01 AM', '05/03/2026 12:00:01 AM'],
  ['05/03/2026 12:30:00 PM', '05/03/2026 12:30:00 PM'],
  ['yesterday', 'yesterday'],
])('a transaction of %s shows as %s', (CreationDate, shown) =>
  expect(timeText({ CreationDate })).toBe(shown),
)

test('a month that one side lacks stays under its own name', () => {
  const [Oct, Nov, Dec] = ['Oct', 'Nov', 'Dec'].map((Key, index) => ({ Key, Value: index + 1 }))
  const report = { Credit: { MetaData: [Dec, Oct] }, Debit: { MetaData: [Dec, Nov, Oct] } }
  expect(barsOf(ReportPeriod.ThreeMonths, report as TransactionReport)).toEqual([
    { label: 'Oct', deposits: 1000, expenses: 1000 },
    { label: 'Nov', deposits: 0, expenses: 2000 },
    { label: 'Dec', deposits: 3000, expenses: 3000 },
  ])
})

test('the axis labels the ends and zero, and no labels overlap', () => {
  const bars = [
    { label: 'a', deposits: 850_000, expenses: 3_000 },
    { label: 'b', deposits: 840_000, expenses: 150_000 },
  ]
  const { ticks, zero } = ticksOf(bars, 200)
  expect(ticks.map(({ value }) => value)).toEqual([0, 850_000, -150_000])
  expect(zero).toBe(170)
  expect(ticksOf([{ label: '', deposits: 0, expenses: 0 }], 200).zero).toBe(200)
})

const record = (Description: string, EntryDate: string, reference = '1'): TransactionRecord => ({
  Description,
  EntryDate,
  TransactionAmount: '1',
  TransactionReference: reference,
  POS: '',
  DestinationMSISDN: '',
  TransNote: '',
})

test('the history is filtered by kinds, in their order, and by days', () => {
  const now = dayjs('2026-04-04T12:00')
  const rows = [
    record('Agent Cash Out', '04/02/2026 10:00:00'),
    record('QR Payment', '03/20/2026 10:00:00'),
    record('QR Payment', '03/04/2026 10:00:00'),
  ]
  const found = (from: string, to: string, ticked: string[] = []) =>
    filterRecords(rows, { from, to, ticked }, now).map((row) => rows.indexOf(row))
  expect(found('', '', ['QR Payment', 'Cash out'])).toEqual([1, 2, 0])
  expect(found('04/03/2026', '')).toEqual([0, 1, 2])
  expect(found('', '04/04/2026')).toEqual([0, 1])
  expect(found('05/03/2026', '20/03/2026')).toEqual([1])
})

test('references count as numbers', () => {
  const rows = latestFirst([record('', '', '99'), record('', '', '100')])
  expect(rows.map((row) => row.TransactionReference)).toEqual(['100', '99'])
})

test.each([
  ['-1234.34567', '-1,234.345'],
  ['7', '+7'],
  ['0.000', '0.000'],
])('an amount of %s shows as %s', (TransactionAmount, shown) =>
  expect(signedAmount({ ...record('', ''), TransactionAmount }).text).toBe(`${shown}\u00A0JOD`),
)

const [me, lina, omar] = ['0790000001', '0790000002', '0790000003'] as const

test.each([
  ['even parts', 30_000, [], [10_000, 10_000, 10_000], undefined],
  ['odd fils', 10_000, [], [3_334, 3_333, 3_333], undefined],
  ['one typed', 30_000, [{ number: lina, fils: 20_000 }], [5_000, 5_000, 20_000], undefined],
  [
    'nothing left',
    30_000,
    [
      { number: lina, fils: 20_000 },
      { number: me, fils: 10_000 },
    ],
    [0, 20_000, 10_000],
    'TransactionHistory.SplitBetweenAll',
  ],
])('an invoice is shared: %s', (_, total, typed, parts, error) => {
  const shares = sharesOf(total, [me, lina, omar], typed)
  expect(shares.map(({ fils }) => fils)).toEqual(parts)
  expect(splitError(total, shares)).toBe(error)
})
