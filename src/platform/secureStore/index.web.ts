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

// Secrets that the browser did not store, because its disk is full or there is no vault (pages over plain
// http, some private windows). They last until the page closes, and are never stored unencrypted. Null
// stands for one that it did not delete.
const unsaved = new Map<string, string | null>()

// Writes run one after the other. Encryption is asynchronous, and the last write must win.
let last = Promise.resolve()
const change = (name: string, value: string | null) =>
  (last = last.then(async () => {
    try {
      await (value === null ? remove(name) : write(name, value))
      unsaved.delete(name)
    } catch {
      unsaved.set(name, value)
      // The old secret would be back after a reload.
      await remove(name).catch(() => {})
    }
  }))

export const secureStore: SecureStore = {
  async get(name) {
    const value = unsaved.get(name)
    // A secret that can't be decrypted is lost. Its holder signs in again.
    return value === undefined ? read(name).catch(() => null) : value
  },
  set: change,
  delete: (name) => change(name, null),
}
