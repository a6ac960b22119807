type Vault = { records: IDBDatabase; key: CryptoKey }

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const recordsOf = (transaction: IDBTransaction) => transaction.objectStore('secrets')

export const readRecord = (records: IDBDatabase, name: string) =>
  resultOf(recordsOf(records.transaction('secrets')).get(name))

/** Resolves once the change is on disk, so that the page can be reloaded after it. */
export const changeRecords = (
  records: IDBDatabase,
  change: (records: IDBObjectStore) => IDBRequest,
) =>
  new Promise<void>((resolve, reject) => {
    const transaction = records.transaction('secrets', 'readwrite', { durability: 'strict' })
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
    change(recordsOf(transaction))
  })

// The blank keeps the key's record apart from the secrets, which are stored in the same place.
const keyName = ' key'

/** Opens the database of secrets with their encryption key, which no script can export. */
async function openVault(): Promise<Vault> {
  const request = indexedDB.open('vault')
  request.onupgradeneeded = () => request.result.createObjectStore('secrets')
  const records = await resultOf(request)
  // Otherwise a later release in another tab would wait for this one before it can change the database.
  records.onversionchange = () => records.close()
  const key = await readRecord(records, keyName)
  if (key instanceof CryptoKey) return { records, key }

  const algorithm = { name: 'AES-GCM', length: 256 }
  const made = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt'])
  // A damaged key is replaced. If another tab has stored one in the meantime, `add` fails and that one is used.
  if (key !== undefined) await changeRecords(records, (all) => all.delete(keyName))
  await changeRecords(records, (all) => all.add(made, keyName)).catch(() => {})
  const stored = await readRecord(records, keyName)
  if (!stored) throw new Error('The browser does not store the key')
  return { records, key: stored }
}

let opened: Promise<Vault> | undefined

const open = () => (opened ??= openVault())

// Opened at start-up, since it is slow and the first request waits for it.
if (typeof indexedDB !== 'undefined') open().catch(() => {})

export async function withVault<Result>(work: (vault: Vault) => Promise<Result>) {
  const vault = await open()
  try {
    return await work(vault)
  } catch {
    // Browsers close the database of a page that was in the background for long. Reopen it and retry once.
    opened = undefined
    return work(await open())
  }
}
