import type { PlainStore } from '../plainStore/types'

/**
 * Unencrypted storage for what must outlive a crash: `set` resolves once the text is on disk, and rejects
 * if it can't be stored.
 */
export type DurableStore = Pick<PlainStore, 'get' | 'set'>
