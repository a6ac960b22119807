import type { SecureStore } from './types'
import { changeRecords, openVault, readRecord, type Vault } from './vault'

let opened: Promise<Vault | null> | undefined

const open = () =>
  (opened ??= openVault(() => {
    opened = undefined
  }).catch(() => null))

// It takes its time, and the first request waits for it.
if (typeof indexedDB !== 'undefined') void open()

// Where there is no vault (pages over plain http, some private windows), secrets live as long as the
// page and never lie open in its storage.
const memory = new Map<string, string>()

async function withVault<Result>(work: (vault: Vault) => Promise<Result>, fallback: () => Result) {
  const vault = await open()
  if (!vault) return fallback()
  try {
    return await work(vault)
  } catch {
    // Browsers drop the connection of a page that was away for long. A second failure is real.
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
      // Sealed together with its name, so that one secret can't be put in another's place.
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

// One after the other: sealing takes its time, and the last write must win.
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
