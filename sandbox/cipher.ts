import { cbc } from '@noble/ciphers/aes.js'
import { settings } from './settings'

const bytes = (text = '') => new TextEncoder().encode(text)
const key = bytes(settings.EnsaltKey)
const iv = bytes(settings.EnIVKey)
const pinKey = bytes(settings.EncryptKeyPinCode)

const blocks = /^(?:[A-Za-z0-9+/]{4})*(?:[A-Za-z0-9+/]{2}==|[A-Za-z0-9+/]{3}=)?$/

function open(text: string, key: Uint8Array, iv: Uint8Array) {
  const cipher = Buffer.from(text, 'base64')
  if (!text || !blocks.test(text) || cipher.length % 16) return null
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(cbc(key, iv).decrypt(cipher))
  } catch {
    return null
  }
}

export const encrypt = (text: string) =>
  Buffer.from(cbc(key, iv).encrypt(bytes(text))).toString('base64')

/** Null if the text is not encrypted. */
export const decrypt = (text: string) => open(text, key, iv)

/** Decrypts a PIN that was encrypted together with a timestamp. Null if the text is something else. */
export const openPinEnvelope = (text: string) =>
  open(text, pinKey, new Uint8Array(16))?.split('_')[0] ?? null

/** Decrypts all encrypted texts in a record or a list. */
export function decryptMembers(value: unknown): unknown {
  if (typeof value === 'string') return decrypt(value) ?? value
  if (Array.isArray(value)) return value.map(decryptMembers)
  if (value === null || typeof value !== 'object') return value
  return Object.fromEntries(Object.entries(value).map(([name, v]) => [name, decryptMembers(v)]))
}
