import { cbc } from '@noble/ciphers/aes.js'
import { utf8ToBytes } from '@noble/ciphers/utils.js'
import { base64 } from '@scure/base'
import { settings } from '../../settings'
import { serverNow } from '../../utils/serverClock'

/** Encrypts a request's parameters, and single credentials in REST bodies. */
export const EncryptData = (text: string | null | undefined) =>
  base64.encode(
    cbc(utf8ToBytes(settings.EnsaltKey), utf8ToBytes(settings.EnIVKey)).encrypt(
      utf8ToBytes(String(text ?? null)),
    ),
  )

/** Encrypts each member of a REST body by itself. */
export const encryptMembers = (record: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(record).map(([name, text]) => [name, EncryptData(text ?? '')]))

/**
 * Encrypts the PIN together with the server's time, so that a captured request can't be replayed
 * later.
 */
export const EncryptDataPin = (pin: string | null | undefined) =>
  base64.encode(
    cbc(utf8ToBytes(settings.EncryptKeyPinCode), new Uint8Array(16)).encrypt(
      utf8ToBytes(`${pin ?? null}_${new Date(serverNow()).toISOString().replace('T', ' ')}`),
    ),
  )
