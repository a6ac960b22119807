import type { SecureStore } from './types'
import { changeRecords, openVault, readRecord, type Vault } from './vault'

let opened: Promise<Vault | null> | undefined

const open = () =>
  (opened ??= openVault(() => {
    opened = undefined
  }).catch(() => null))

// Opened at start-up, since it is slow and the first request waits for it.
if (typeof indexedDB !== 'undefined') void open()

// Fallback where there is no vault (pages over plain http, some private windows). Secrets then last until
// the page closes, and are never stored unencrypted.
const memory = new Map<string, string>()

async function withVault<Result>(work: (vault: Vault) => Promise<Result>, fallback: () => Result) {
  const vault = await open()
  if (!vault) return fallback()
  try {
    return await work(vault)
  } catch {
    // Browsers close the database of a page that was in the background for long. Reopen it and retry once.
    opened = undefined
    const reopened = await open()
    return reopened ? work(reopened) : fallback()
  }
}

const bytes = (text: string) => new TextEncoder().encode(text)

async function write(name: string, value: string) {
  await withVault(
    async ({ records, key }) => {
      const iv = crypto.getRandomValues(new Uint8Array(12))
      // The name is authenticated too, so that the data of one secret can't be stored under another name.
      const algorithm = { name: 'AES-GCM', iv, additionalData: bytes(name) }
      const data = await crypto.subtle.encrypt(algorithm, key, bytes(value))
      await changeRecords(records, (all) => all.put({ iv, data }, name))
    },
    () => void memory.set(name, value),
  )
}

const remove = (name: string) =>
  withVault(
    ({ records }) => changeRecords(records, (all) => all.delete(name)),
    () => void memory.delete(name),
  )

// Writes run one after the other. Encryption is asynchronous, and the last write must win.
let last: Promise<unknown> = Promise.resolve()
function inTurn(change: () => Promise<void>) {
  const done = last.then(change)
  last = done.catch(() => {})
  return done
}

export const secureStore: SecureStore = {
  get: (name) =>
    withVault(
      async ({ records, key }) => {
        const sealed = await readRecord(records, name)
        if (!sealed) return null
        const algorithm = { name: 'AES-GCM', iv: sealed.iv, additionalData: bytes(name) }
        const data = await crypto.subtle.decrypt(algorithm, key, sealed.data)
        return new TextDecoder().decode(data)
      },
      () => memory.get(name) ?? null,
    ),
  set: (name, value) => inTurn(() => write(name, value)),
  delete: (name) => inTurn(() => remove(name)),
}
