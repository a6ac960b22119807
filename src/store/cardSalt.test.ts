import { expect, test, vi } from 'vitest'
import { unknown } from '../services/core/answer'

const kept = vi.hoisted(() => new Map<string, string>())
vi.mock('../platform/secureStore', () => ({
  secureStore: {
    get: async (name: string) => kept.get(name) ?? null,
    set: async (name: string, value: string) => void kept.set(name, value),
  },
}))

async function start() {
  vi.resetModules()
  const { cardSalt, withCardIds } = await import('./cardSalt')
  await withCardIds(async () => unknown)()
  return cardSalt()
}

test('the salt is there with the first card list, and the same after a restart', async () => {
  const first = await start()
  expect(first).not.toBe('')
  expect(await start()).toBe(first)
})
