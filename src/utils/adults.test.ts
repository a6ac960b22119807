import { afterEach, expect, test, vi } from 'vitest'
import { isAdult, isAdultThisYear } from './adults'

afterEach(() => void vi.useRealTimers())

test.each([
  ['31/12/2009', false, true],
  ['01/01/2009', true, true],
  ['01/01/2010', false, false],
])(
  'somebody born on %s: adult on the first day of 2027 %s, in that year %s',
  (born, ...expected) => {
    // Midnight in Jordan.
    vi.useFakeTimers({ now: new Date('2026-12-31T21:00:00Z') })
    expect([isAdult(born), isAdultThisYear(born)]).toEqual(expected)
  },
)
