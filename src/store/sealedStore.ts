import { gcm } from '@noble/ciphers/aes.js'
import { bytesToUtf8, utf8ToBytes } from '@noble/ciphers/utils.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { base64 } from '@scure/base'
import { newId } from '../platform/newId'
import { otherPages } from '../platform/otherPages'
import { plainStore } from '../platform/plainStore'
import { secureStore } from '../platform/secureStore'

const NONCE = 12

/**
 * `newId` is the only source of random numbers that phones and browsers share. Some digits of an id are
 * always the same, so two of them are hashed into 32 bytes.
 */
const randomBytes = () => sha256(utf8ToBytes(newId() + newId()))

/**
 * Keeps one text sealed in the plain store, under a key that lies in the secure one. The secure store
 * itself may refuse a long text, and takes too long for what is written while the client is left.
 */
export function sealedStore(name: string) {
  const keyName = `${name}Key`

  const openKey = () =>
    otherPages.inTurn(keyName, async () => {
      const stored = await secureStore.get(keyName)
      if (stored) return base64.decode(stored)
      const made = randomBytes()
      await secureStore.set(keyName, base64.encode(made))
      return made
    })
  let key: Uint8Array | undefined
  let opening: Promise<Uint8Array> | undefined
  // A locked phone may refuse the key for now.
  const open = () =>
    (opening ??= openKey().then(
      (opened) => (key = opened),
      (failure) => {
        opening = undefined
        throw failure
      },
    ))
  open().catch(() => {})

  function seal(text: string) {
    const nonce = randomBytes().slice(0, NONCE)
    const sealed = gcm(key!, nonce, utf8ToBytes(name)).encrypt(utf8ToBytes(text))
    return plainStore.set(name, `${base64.encode(nonce)} ${base64.encode(sealed)}`)
  }

  return {
    /** Rejects for what was sealed under another key. */
    async get() {
      const [nonce, sealed] = ((await plainStore.get(name)) ?? '').split(' ').map(base64.decode)
      if (!nonce || !sealed) return null
      return bytesToUtf8(gcm(await open(), nonce, utf8ToBytes(name)).decrypt(sealed))
    },
    /** Writes at once when the key is there. */
    set: (text: string) => (key ? seal(text) : open().then(() => seal(text))),
  }
}
