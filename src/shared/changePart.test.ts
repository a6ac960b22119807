/*
 * The tests replay a server that still returns records from before a change, and check what
 * `changePart` saves on top of them. Its memory of replaced records lives in the module and
 * outlasts a test, so each test sets a `name` of its own.
 */
import { expect, test, vi } from 'vitest'
import { SYNC_TIME } from '../services/core/changes'
import { changePart } from './changePart'

// With fake timers the clock stands still, so records expire only where a test advances it.
vi.useFakeTimers()

type Limits = { day: number; payment: number }
let name = ''
const save = vi.fn(async (_: Limits) => {})
/** Changes one limit after the server has returned `read`, and gives what is saved. */
async function saved(read: Limits, part: Partial<Limits>) {
  await changePart(name, read, (limits) => ({ ...limits, ...part }), save)
  return save.mock.lastCall![0]
}
const first = { day: 500, payment: 200 }

test('changes in a row all stay while the server still returns older records', async () => {
  name = 'a row'
  expect(await saved(first, { day: 100 })).toEqual({ day: 100, payment: 200 })
  expect(await saved(first, { payment: 50 })).toEqual({ day: 100, payment: 50 })
  // The read matches what the second change replaced, so it becomes day 100, payment 50 before day
  // turns to 500.
  expect(await saved({ day: 100, payment: 200 }, { day: 500 })).toEqual({ day: 500, payment: 50 })
  expect(await saved(first, { payment: 200 })).toEqual(first)
})

test('what another device has changed stays, right after a change and later', async () => {
  name = 'another device'
  await saved(first, { day: 100 })
  expect(await saved({ day: 100, payment: 70 }, { day: 90 })).toEqual({ day: 90, payment: 70 })
  // A record must be younger than `SYNC_TIME` to count, so at exactly this age it is dropped.
  vi.advanceTimersByTime(SYNC_TIME)
  expect(await saved(first, { payment: 50 })).toEqual({ day: 500, payment: 50 })
})

test('a change without an answer is not taken for saved', async () => {
  name = 'no answer'
  save.mockRejectedValueOnce(new Error())
  await expect(saved(first, { day: 100 })).rejects.toThrow()
  expect(await saved(first, { payment: 50 })).toEqual({ day: 500, payment: 50 })
})
