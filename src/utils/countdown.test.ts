import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { convertSecondsToTime, decreeingInterval } from './countdown'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('counts to zero, returns to the start value and can be stopped', () => {
  const seen: string[] = []
  const set = (seconds: number) => void seen.push(convertSecondsToTime(seconds))
  decreeingInterval(61, set)
  vi.advanceTimersByTime(100_000)
  expect(seen).toHaveLength(62)
  expect([seen[0], seen[1], seen[60], seen[61]]).toEqual(['1:00', '0:59', '0:00', '1:01'])

  const stop = decreeingInterval(5, set)
  vi.advanceTimersByTime(1000)
  stop()
  vi.advanceTimersByTime(10_000)
  expect(seen.slice(62)).toEqual(['0:04'])

  // Timers pause while the client is in the background.
  decreeingInterval(61, set)
  vi.setSystemTime(Date.now() + 29_000)
  vi.advanceTimersByTime(1000)
  expect(seen.at(-1)).toBe('0:31')
})
