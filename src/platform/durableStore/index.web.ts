import { plainStore } from '../plainStore'
import { changeRecords, readRecord, withVault } from '../secureStore/vault'
import type { DurableStore } from './types'

/** Browsers write `localStorage` to disk up to a minute later, so these texts are in the vault's database. */
export const durableStore: DurableStore = {
  get: (key) => withVault(({ records }) => readRecord(records, key)),
  async set(key, text) {
    await withVault(({ records }) => changeRecords(records, (all) => all.put(text, key)))
    // Version 1.0.0 stored them there. Remove this when nobody updates from it any more.
    await plainStore.delete(key)
  },
}
