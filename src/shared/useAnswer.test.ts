import { expect, test, vi } from 'vitest'
import { unknown } from '../services/core/answer'
import { answered, bothAnswered } from './useAnswer'

test('"Retry" asks for the one of two answers that is missing', async () => {
  const billers = { ...answered(['Water']), reload: vi.fn() }
  const categories = { ...answered(undefined), trouble: unknown, reload: vi.fn() }
  const both = bothAnswered(billers, categories, () => [])
  expect(both).toMatchObject({ data: undefined, isLoading: false, trouble: unknown })
  await both.reload()
  expect([billers, categories].map(({ reload }) => reload.mock.calls.length)).toEqual([0, 1])
})
