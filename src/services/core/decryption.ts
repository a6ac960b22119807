import { cbc } from '@noble/ciphers/aes.js'
import { hexToBytes } from '@noble/ciphers/utils.js'
import { pbkdf2 } from '@noble/hashes/pbkdf2.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { base64 } from '@scure/base'
import { settings } from '../../settings'

/** Decrypts the `data` of a reply, in place. */
export function DecryptData<E extends { data?: unknown }>(envelope: E) {
  try {
    if (envelope.data == null) return envelope
    const key = pbkdf2(sha256, settings.DePasswordKey, settings.DesaltKey, { c: 1000, dkLen: 16 })
    const bytes = cbc(key, hexToBytes(settings.DeIVKey)).decrypt(
      base64.decode(String(envelope.data)),
    )
    envelope.data = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(bytes))
    return envelope
  } catch {
    return { succeeded: false, msg: 'Auth Error', data: null }
  }
}
