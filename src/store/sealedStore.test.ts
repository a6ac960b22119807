import { expect, test, vi } from 'vitest'

// Slow enough that a second page starts before the first has written.
const secrets = vi.hoisted(() => new Map<string, string>())
vi.mock('../platform/secureStore', async () => {
  const { pause } = await import('../utils/pause')
  return {
    secureStore: {
      get: (key: string) => pause(20).then(() => secrets.get(key) ?? null),
      set: (key: string, value: string) => pause(20).then(() => secrets.set(key, value)),
    },
  }
})

/** A page that was just opened. */
async function openPage() {
  vi.resetModules()
  const { sealedStore } = await import('./sealedStore')
  return sealedStore('holder')
}

test('pages that open together on a new phone read what either of them has sealed', async () => {
  const texts = new Map<string, string>()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => texts.get(key) ?? null,
    setItem: (key: string, text: string) => texts.set(key, text),
  })
  const pages = [await openPage(), await openPage()]
  for (const page of pages) {
    await page.set('Leila')
    for (const reader of [...pages, await openPage()]) expect(await reader.get()).toBe('Leila')
  }
})
