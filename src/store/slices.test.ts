import { combineSlices, configureStore } from '@reduxjs/toolkit'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { done, unknown, type Answer } from '../services/core/answer'
import { reread, shows } from '../services/core/changes'
import { rows, text } from '../services/core/read'
import { fetchSlice, fillSlice, forgetHolder, forgetTexts } from './slices'

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 4, 1, 10, 0, 30) }))
afterEach(() => void vi.useRealTimers())

/** Creates a list. The test itself answers each request; null is a failure. */
function setUp(options: { clears?: boolean; ofHolder?: boolean; isDaily?: boolean } = {}) {
  const calls: ((rows: string[] | null) => void)[] = []
  const fetchRows = fetchSlice('list', 'test/fetchRows', {
    field: 'rows',
    data: rows(text),
    call: shows(
      ['cards'],
      (_city?: string): Promise<Answer<string[]>> =>
        new Promise((resolve) => {
          calls.push((rows) => resolve(rows ? done(rows) : unknown))
        }),
    ),
    freshFor24Hours: options.isDaily ? (rows: string[]) => rows : undefined,
    ...options,
  })
  const store = configureStore({ reducer: combineSlices(fetchRows) })
  const answer = async (call: number, rows: string[] | null) => {
    calls[call]!(rows)
    await vi.advanceTimersByTimeAsync(0)
  }
  return {
    calls,
    answer,
    ask: (city?: string) => void store.dispatch(fetchRows(city)),
    forget: () => void store.dispatch(forgetHolder()),
    changeLanguage: () => void store.dispatch(forgetTexts()),
    list: () => store.getState().list,
  }
}

type Case = [string, (string | undefined)[], [number, string[] | null][], string[]]
test.each<Case>([
  [
    'the answer to the latest arguments counts',
    ['Amman', 'Irbid'],
    [
      [1, ['b']],
      [0, ['a']],
    ],
    ['b'],
  ],
  [
    'an answer to earlier arguments is dropped even when the latest request fails',
    ['Amman', 'Irbid'],
    [
      [0, ['a']],
      [1, null],
    ],
    [],
  ],
  [
    'a late answer to the older one is dropped',
    [undefined, undefined],
    [
      [1, ['new']],
      [0, ['old']],
    ],
    ['new'],
  ],
  [
    'the answer to the older one stays when the newer one fails',
    [undefined, undefined],
    [
      [0, ['old']],
      [1, null],
    ],
    ['old'],
  ],
])('of two pending fetches, %s', async (_, cities, answers, rows) => {
  const { ask, answer, list } = setUp()
  for (const city of cities) {
    ask(city)
    await vi.advanceTimersByTimeAsync(0)
  }
  expect(list().loading).toBe(true)
  for (const [call, reply] of answers) await answer(call, reply)
  expect(list()).toMatchObject({ rows, loading: false })
})

test('a list stays in use for 24 hours, and screens that open together share one call', async () => {
  const { ask, answer, calls, list } = setUp({ isDaily: true })
  ask()
  ask()
  await answer(0, ['Amman'])
  expect(list()).toMatchObject({ rows: ['Amman'], lastFetchDate: '01/05/2024 10:00' })

  vi.setSystemTime(new Date(2024, 4, 2, 9, 59))
  ask()
  expect([calls.length, list().loading]).toEqual([1, false])
  vi.setSystemTime(new Date(2024, 4, 2, 10, 1))
  ask()
  expect(calls.length).toBe(2)
  await answer(1, null)
  expect(list()).toMatchObject({ rows: ['Amman'], lastFetchDate: '01/05/2024 10:00' })
})

test('a change makes a list outdated, and drops answers that may be older', async () => {
  const { ask, answer, calls, list } = setUp()
  ask()
  await answer(0, ['old'])
  ask()
  void reread(['cards'])
  await answer(1, ['older than the change'])
  expect(list()).toMatchObject({ rows: ['old'], isOutdated: true, loading: false })
  expect(calls.length).toBe(2)
  ask()
  await answer(2, null)
  expect(list().rows).toEqual([])
})

test('a daily list is fetched again after a change of language', async () => {
  const { ask, answer, calls, changeLanguage } = setUp({ isDaily: true })
  ask()
  await answer(0, ['Amman'])
  changeLanguage()
  ask()
  expect(calls.length).toBe(2)
})

test('a list with `clears` is empty during a fetch and after a failed one', async () => {
  const { ask, answer, list } = setUp({ clears: true })
  ask()
  await answer(0, ['a'])
  ask()
  expect(list().rows).toEqual([])
  await answer(1, null)
  expect(list()).toMatchObject({ rows: [], loading: false })
})

test('a logout resets data of the holder, and drops pending answers for it', async () => {
  const own = setUp({ ofHolder: true })
  const shared = setUp()
  for (const { ask, answer, forget } of [own, shared]) {
    ask()
    await answer(0, ['first'])
    ask()
    forget()
    await answer(1, ['second'])
  }
  expect(own.list()).toEqual({ rows: [], loading: false })
  expect(shared.list().rows).toEqual(['second'])
})

test('a fill replaces the whole record at once', () => {
  type Form = { name?: string; city?: string }
  const fill = fillSlice('form', 'test/fill', 'form', { name: '' } as Form, {})
  const store = configureStore({ reducer: combineSlices(fill) })
  store.dispatch(fill({ city: 'Amman' }))
  expect(store.getState().form.form).toEqual({ city: 'Amman' })
  store.dispatch(forgetHolder())
  expect(store.getState().form.form).toEqual({})
})
