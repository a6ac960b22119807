import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pause } from '../../utils/pause'
import { LATE_TIME, waitForTill, WAIT_SECONDS } from './tillPayment'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const WHOLE = (WAIT_SECONDS + 1) * 1000

test.each([
  ['in time', 5000, [], ['paid']],
  ['never', undefined, ['cancel'], ['timeout']],
  // The payment arrives while the card is being disarmed.
  ['at the last moment', WHOLE + 50, ['cancel'], ['paid']],
  ['after the time was up', WHOLE + 5000, ['cancel'], ['timeout', 'paid']],
  ['much too late', WHOLE + LATE_TIME + 1000, ['cancel'], ['timeout']],
])('a payment that arrives %s', async (_, paidAfter, cancelled, told) => {
  const calls: string[] = []
  const outcomes: string[] = []
  waitForTill({
    pay(onPaid) {
      const till = paidAfter && setTimeout(onPaid, paidAfter)
      return {
        async cancel() {
          calls.push('cancel')
          await pause(100)
        },
        stopListening: () => clearTimeout(till),
      }
    },
    onSecond: () => {},
    onEnd: (outcome) => outcomes.push(outcome),
  })
  await vi.advanceTimersByTimeAsync(WHOLE + LATE_TIME + 5000)
  expect(calls).toEqual(cancelled)
  expect(outcomes).toEqual(told)
})
