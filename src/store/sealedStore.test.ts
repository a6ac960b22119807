import { expect, test, vi } from 'vitest'

// Delays the secure store, so that a second page starts before the first has written its key.
const secrets = vi.hoisted(() => new Map<string, string>())
const phone = vi.hoisted(() => ({ isLocked: false }))
vi.mock('../platform/secureStore', async () => {
  const { pause } = await import('../utils/pause')
  return {
    secureStore: {
      async get(key: string) {
        await pause(20)
        if (phone.isLocked) throw new Error('User interaction is not allowed')
        return secrets.get(key) ?? null
      },
      set: (key: string, value: string) => pause(20).then(() => secrets.set(key, value)),
    },
  }
})

/** Opens the store as a new browser tab does. */
async function openPage() {
  vi.resetModules()
  const { sealedStore } = await import('./sealedStore')
  return sealedStore('holder')
}

const texts = new Map<string, string>()
vi.stubGlobal('localStorage', {
  getItem: (key: string) => texts.get(key) ?? null,
  setItem: (key: string, text: string) => texts.set(key, text),
})

test('tabs that open together for the first time use the same key', async () => {
  const pages = [await openPage(), await openPage()]
  for (const page of pages) {
    await page.set('Leila')
    for (const reader of [...pages, await openPage()]) expect(await reader.get()).toBe('Leila')
  }
})

test('a client that was started on a locked phone can read the text after unlocking', async () => {
  await (await openPage()).set('Leila')
  phone.isLocked = true
  const page = await openPage()
  await expect(page.get()).rejects.toThrow()
  phone.isLocked = false
  expect(await page.get()).toBe('Leila')
})
