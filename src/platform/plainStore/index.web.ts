import type { PlainStore } from './types'

// What the browser refuses to keep, because its storage is full or switched off, lasts as long as
// the page; null marks what it refused to delete.
const refused = new Map<string, string | null>()

function attempt(key: string, value: string | null) {
  try {
    if (value === null) localStorage.removeItem(key)
    else localStorage.setItem(key, value)
    refused.delete(key)
  } catch {
    refused.set(key, value)
  }
}

export const plainStore: PlainStore = {
  async get(key) {
    const value = refused.get(key)
    if (value !== undefined) return value
    try {
      return localStorage.getItem(key)
    } catch {
      return null
    }
  },
  set: async (key, value) => attempt(key, value),
  delete: async (key) => attempt(key, null),
}
