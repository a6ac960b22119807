import { expect, test, vi } from 'vitest'
import { startStopwatch } from './stopwatch'

test.each([
  ['an ordinary wait', 20_000, 20_000, 20_000],
  ['a phone that slept', 20_000, 300, 20_000],
  ['a clock set back', -3_600_000, 20_000, Infinity],
  ['a clock that was corrected automatically', 18_000, 20_000, 20_000],
])('%s', (_, bySetClock, bySteadyClock, passed) => {
  const clocks = [vi.spyOn(Date, 'now'), vi.spyOn(performance, 'now')] as const
  clocks.forEach((clock) => clock.mockReturnValue(1_000_000))
  const stopwatch = startStopwatch()
  clocks[0].mockReturnValue(1_000_000 + bySetClock)
  clocks[1].mockReturnValue(1_000_000 + bySteadyClock)
  expect(stopwatch()).toBe(passed)
  clocks.forEach((clock) => clock.mockRestore())
})
