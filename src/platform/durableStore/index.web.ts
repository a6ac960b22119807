import { changeRecords, readRecord, withVault } from '../secureStore/vault'
import type { DurableStore } from './types'

/** Browsers write `localStorage` to disk up to a minute later, so these texts are in the vault's database. */
export const durableStore: DurableStore = {
  get: (key) => withVault(({ records }) => readRecord(records, key)),
  set: (key, text) =>
    withVault(({ records }) => changeRecords(records, (all) => all.put(text, key))),
}
