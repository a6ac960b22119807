import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { i18n } from '../i18n'
import {
  dayText,
  formatDateTime,
  getConditionResult,
  getFetchDate,
  getMoment,
  jordanNow,
} from './dates'
import { setServerClock } from './serverClock'

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Amman')
  vi.useFakeTimers({ now: new Date(2024, 2, 5, 14, 30, 40) })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

test.each([
  // last fetch, rows, fetch again?
  ['04/03/2024 14:29', 1, true],
  ['04/03/2024 14:31', 1, false],
  ['06/03/2024 14:30', 1, false],
  ['', 1, false],
  [undefined, 1, false],
  ['05/03/2024 14:29', 0, true],
])('a list fetched at %s with %i rows: %s', (date, rows, expected) => {
  expect(
    getConditionResult({ mainObject: { loading: false }, array: Array(rows).fill(0), date }),
  ).toBe(expected)
})

test('a list is outdated after more than 24 hours', () => {
  const list = { mainObject: { loading: false }, array: [1], date: getFetchDate() }
  vi.setSystemTime(new Date(2024, 2, 6, 14, 30, 0))
  expect(getConditionResult(list)).toBe(false)
  vi.advanceTimersByTime(1)
  expect(getConditionResult(list)).toBe(true)
})

test.each([
  ['09/03/1990', '1990-03-09 00:00'],
  ['9/3/1990', '1990-03-09 00:00'],
  ['9/03/2023 02:05:09 PM', '2023-03-09 14:05'],
  ['12/25/2023 2:05:09 PM', '2023-12-25 14:05'],
  ['Mar 09, 1990', '1990-03-09 00:00'],
  ['1990-03-09', '1990-03-09 00:00'],
  ['1990-03-09T08:05:00', '1990-03-09 08:05'],
  ['1990/03/09', '1990-03-09 00:00'],
  ['05-03-1990', '1990-03-05 00:00'],
  ['1990-03-09T08:05:00.1234567', '1990-03-09 08:05'],
  ['2024-03-05T09:30:00.123Z', '2024-03-05 12:30'],
  ['', '2024-03-05 14:30'],
  ['31/02/2024', '2024-03-05 14:30'],
])('%s is read as %s', (text, expected) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  expect(getMoment(text).result.format('YYYY-MM-DD HH:mm')).toBe(expected)
  expect(warn).toHaveBeenCalledTimes(text === '31/02/2024' ? 1 : 0)
  warn.mockRestore()
})

test('dates have Latin digits in Arabic too', () => {
  i18n.language = 'ar'
  expect(formatDateTime(new Date())).toBe('5 آذار 2024 في 02:30\u00A0م')
  i18n.language = 'en'
})

test.each(['America/New_York', 'Europe/Berlin', 'Asia/Amman', 'Asia/Tokyo'])(
  'in %s today is the day in Jordan, and so is the day of a time with an offset',
  (zone) => {
    vi.stubEnv('TZ', zone)
    vi.setSystemTime('2027-01-01T20:59:00Z')
    expect(dayText(jordanNow())).toBe('01/01/2027')
    vi.setSystemTime('2027-01-01T21:01:00Z')
    expect(dayText(jordanNow())).toBe('02/01/2027')
    expect(dayText(getMoment('2027-01-01T21:01:00Z').result)).toBe('02/01/2027')
    // Clocks in New York are set forward an hour later.
    vi.setSystemTime('2027-03-14T06:30:00Z')
    expect(jordanNow().format('HH:mm')).toBe('09:30')
  },
)

test('today is the day in Jordan, also on a phone whose clock is wrong', () => {
  setServerClock('2030-05-01T22:30:00Z')
  expect(dayText(jordanNow())).toBe('02/05/2030')
})
