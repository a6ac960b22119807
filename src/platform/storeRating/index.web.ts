import type { StoreRating } from './types'

/** A browser has no app to rate. */
export const storeRating: StoreRating = { ask: async () => {} }
