import { openPinEnvelope } from './cipher'
import { refuse } from './define'
import type { Wallet } from './state'
import { both } from './texts'

const TRIES = 5

export const isPasswordBlocked = (wallet: Wallet) => wallet.wrongPasswords >= TRIES

/** Checks the password. Too many wrong ones in a row block sign-in until a new password is set. */
export function isPasswordRight(wallet: Wallet, password: string) {
  if (isPasswordBlocked(wallet)) return false
  const isRight = password !== '' && password === wallet.password
  wallet.wrongPasswords = isRight ? 0 : wallet.wrongPasswords + 1
  return isRight
}

/** Checks the PIN, which may be encrypted with a timestamp. Too many wrong ones in a row block the wallet. */
export function isPinRight(wallet: Wallet, pin: string) {
  if (wallet.status === 'blocked') return false
  const isRight = pin !== '' && (pin === wallet.pin || openPinEnvelope(pin) === wallet.pin)
  wallet.wrongPins = isRight ? 0 : wallet.wrongPins + 1
  if (wallet.wrongPins >= TRIES) wallet.status = 'blocked'
  return isRight
}

const credentials = [
  ['Password', 'isPassword'],
  ['PIN', 'isPin'],
  ['UserPIN', 'isUserPIN'],
] as const

/**
 * Whether a private call is authorised by the holder. A credential among the parameters must be right. If a
 * flag is set instead, the middleware uses the stored one. `Password` holds the PIN in payments, and the
 * password in other calls.
 */
export function authorise(
  wallet: Wallet,
  params: Record<string, string>,
  extras: Record<string, unknown>,
) {
  let isAuthorised = false
  for (const [name, flag] of credentials) {
    const given = params[name]
    if (given) {
      const isPassword = name === 'Password' && given === wallet.password
      if (!isPassword && !isPinRight(wallet, given))
        refuse(both('The PIN code is wrong.', 'الرقم السري غير صحيح.'))
      isAuthorised = true
    } else if (extras[flag] === true) isAuthorised = true
  }
  return isAuthorised
}
