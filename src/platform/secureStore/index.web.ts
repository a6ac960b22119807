import { inTurn } from '../../utils/inTurn'
import { keepUnsaved } from '../plainStore/keepUnsaved'
import type { SecureStore } from './types'
import { changeRecords, readRecord, withVault } from './vault'

const bytes = (text: string) => new TextEncoder().encode(text)

const write = (name: string, value: string) =>
  withVault(async ({ records, key }) => {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    // The name is authenticated too, so that the data of one secret can't be stored under another name.
    const algorithm = { name: 'AES-GCM', iv, additionalData: bytes(name) }
    const data = await crypto.subtle.encrypt(algorithm, key, bytes(value))
    await changeRecords(records, (all) => all.put({ iv, data }, name))
  })

const remove = (name: string) =>
  withVault(({ records }) => changeRecords(records, (all) => all.delete(name)))

async function read(name: string) {
  const [sealed, key] = await withVault(async ({ records, key }) => [
    await readRecord(records, name),
    key,
  ])
  if (!sealed) return null
  const algorithm = { name: 'AES-GCM', iv: sealed.iv, additionalData: bytes(name) }
  return new TextDecoder().decode(await crypto.subtle.decrypt(algorithm, key, sealed.data))
}

// Pages over plain http and some private windows have no vault. Secrets are never stored unencrypted.
const secrets = keepUnsaved({
  // A secret that can't be decrypted is lost. Its holder signs in again.
  get: (name) => read(name).catch(() => null),
  async set(name, value) {
    try {
      await write(name, value)
    } catch (failure) {
      // The old secret would be back after a reload.
      await remove(name).catch(() => {})
      throw failure
    }
  },
  delete: remove,
})

// Encryption is asynchronous, and the last write must win.
export const secureStore: SecureStore = {
  get: secrets.get,
  set: (name, value) => inTurn('secureStore', () => secrets.set(name, value)),
  delete: (name) => inTurn('secureStore', () => secrets.delete(name)),
}
