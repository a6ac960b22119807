import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { done, refused, unknown } from './answer'
import { changes, onChange } from './changes'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test.each([done(undefined), unknown, refused()])(
  'a change is read again at once and 20 s later',
  async (answer) => {
    const reads: unknown[] = []
    const start = Date.now()
    const stop = onChange(
      (topics, isQuiet) => void reads.push([Date.now() - start, topics, isQuiet]),
    )
    await changes(['cards'], async () => answer)()
    expect(reads).toEqual([[0, ['cards'], answer.outcome === 'refused']])
    await vi.advanceTimersByTimeAsync(30_000)
    expect(reads.slice(1)).toEqual([[20_000, ['cards'], true]])
    stop()
  },
)
