export type Vault = { records: IDBDatabase; key: CryptoKey }

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const recordsOf = (transaction: IDBTransaction) => transaction.objectStore('secrets')

export const readRecord = (records: IDBDatabase, name: string) =>
  resultOf(recordsOf(records.transaction('secrets')).get(name))

/** Resolves when the browser has written the change, so that a reload may follow. */
export const changeRecords = (
  records: IDBDatabase,
  change: (records: IDBObjectStore) => IDBRequest,
) =>
  new Promise<void>((resolve, reject) => {
    const transaction = records.transaction('secrets', 'readwrite')
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
    change(recordsOf(transaction))
  })

// No secret can have this name: it lies beside them.
const keyName = ' key'

/** The records with the key that seals them, which no script can read out of the browser. */
export async function openVault(onClose: () => void): Promise<Vault> {
  const request = indexedDB.open('vault')
  request.onupgradeneeded = () => request.result.createObjectStore('secrets')
  const records = await resultOf(request)
  records.onclose = onClose
  const key = await readRecord(records, keyName)
  if (key) return { records, key }

  const algorithm = { name: 'AES-GCM', length: 256 }
  const made = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt'])
  // Another tab may have been quicker: `add` fails where a key lies already, and that one counts.
  await changeRecords(records, (all) => all.add(made, keyName)).catch(() => {})
  return { records, key: await readRecord(records, keyName) }
}
