import type { PlainStore } from './types'

// Values that the browser refused to store, because its storage is full or switched off. They last until
// the page closes. Null stands for a key that it refused to delete.
const unsaved = new Map<string, string | null>()

function write(key: string, value: string | null) {
  try {
    if (value === null) localStorage.removeItem(key)
    else localStorage.setItem(key, value)
    unsaved.delete(key)
  } catch {
    unsaved.set(key, value)
  }
}

export const plainStore: PlainStore = {
  async get(key) {
    const value = unsaved.get(key)
    if (value !== undefined) return value
    try {
      return localStorage.getItem(key)
    } catch {
      return null
    }
  },
  set: async (key, value) => write(key, value),
  delete: async (key) => write(key, null),
}
