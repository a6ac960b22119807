import { keepUnsaved } from './keepUnsaved'

export const plainStore = keepUnsaved({
  async get(key) {
    try {
      return localStorage.getItem(key)
    } catch {
      return null
    }
  },
  set: async (key, value) => localStorage.setItem(key, value),
  delete: async (key) => localStorage.removeItem(key),
})
