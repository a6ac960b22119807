import type { StoreRating } from './types'

/** The browser client is in no app store. */
export const storeRating: StoreRating = { ask: async () => {} }
