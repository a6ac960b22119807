import { gcm } from '@noble/ciphers/aes.js'
import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { base64 } from '@scure/base'
import { newId } from '../platform/newId'
import { otherPages } from '../platform/otherPages'
import { plainStore } from '../platform/plainStore'
import type { PlainStore } from '../platform/plainStore/types'
import { secureStore } from '../platform/secureStore'

const NONCE = 12

/**
 * `newId` is the only source of random numbers that phones and browsers share. Some digits of an id
 * are constant, so two ids are hashed into 32 bytes.
 */
const randomBytes = () => sha256(utf8ToBytes(newId() + newId()))

/**
 * Stores one text encrypted in the plain store or another one, with its key in the secure store. The
 * secure store itself may refuse long texts, and is too slow for writes while the client goes to the
 * background.
 */
export function sealedStore(name: string, store: Pick<PlainStore, 'get' | 'set'> = plainStore) {
  const keyName = `${name}Key`

  const loadOrCreateKey = () =>
    otherPages.inTurn(keyName, async () => {
      const stored = await secureStore.get(keyName)
      if (stored) return base64.decode(stored)
      const created = randomBytes()
      await secureStore.set(keyName, base64.encode(created))
      return created
    })
  let key: Uint8Array | undefined
  let loading: Promise<Uint8Array> | undefined
  // A locked phone may refuse the key. Then the next call tries again.
  const loadKey = () =>
    (loading ??= loadOrCreateKey().then(
      (loaded) => (key = loaded),
      (failure) => {
        loading = undefined
        throw failure
      },
    ))
  loadKey().catch(() => {})

  function encrypt(text: string) {
    const nonce = randomBytes().slice(0, NONCE)
    const encrypted = gcm(key!, nonce, utf8ToBytes(name)).encrypt(utf8ToBytes(text))
    return store.set(name, `${base64.encode(nonce)} ${base64.encode(encrypted)}`)
  }

  return {
    /** Rejects for a text that was encrypted with another key. */
    async get() {
      const [nonce, encrypted] = ((await store.get(name)) ?? '').split(' ').map(base64.decode)
      if (!nonce || !encrypted) return null
      return bytesToUtf8(gcm(await loadKey(), nonce, utf8ToBytes(name)).decrypt(encrypted))
    },
    /** Starts to write synchronously when the key is loaded. */
    set: (text: string) => (key ? encrypt(text) : loadKey().then(() => encrypt(text))),
  }
}
