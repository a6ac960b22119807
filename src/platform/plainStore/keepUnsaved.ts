import type { PlainStore } from './types'

/**
 * Keeps values in memory that the phone or the browser refuses to store, because its storage is full or
 * switched off. They last until the client ends.
 */
export function keepUnsaved(storage: PlainStore): PlainStore {
  // Null stands for a value that was not deleted.
  const unsaved = new Map<string, string | null>()

  async function write(key: string, value: string | null) {
    try {
      await (value === null ? storage.delete(key) : storage.set(key, value))
      unsaved.delete(key)
    } catch {
      unsaved.set(key, value)
    }
  }

  return {
    async get(key) {
      const value = unsaved.get(key)
      return value === undefined ? storage.get(key) : value
    },
    set: write,
    delete: (key) => write(key, null),
  }
}
