import { t } from '../i18n'
import { done, refused, type Answer } from '../services/core/answer'
import {
  getSecurePassword,
  getSecurePinCode,
  unconfirmedCredentials,
  UNTYPED,
  wrongCredentials,
} from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { endedSessions, logOut } from './logOut'
import { forgetRefused, getStoredCredential, verifyCredential } from './validCredentials'

const TRIES = 5

const wrongPins = wrongCredentials.pinCode

/** Says how many attempts are left after a wrong PIN was typed. Otherwise empty. */
export async function wrongPinText() {
  const wrong = await wrongPins.get()
  return wrong.some((pin) => pin !== UNTYPED)
    ? t('General.Errors.WrongPIN', { triesLeft: TRIES - wrong.length })
    : ''
}

/**
 * Checks whether a typed PIN is that of the signed-in holder. Everything that asks for the PIN calls
 * this first, so that all attempts are counted together. Only a right PIN resets them. Using them up
 * signs the holder out, before the server blocks the wallet.
 *
 * A PIN that differs from the stored one may have been chosen on another phone: the server is asked,
 * once for each PIN.
 */
export async function tryPin(
  typed: string,
  /**
   * Shows a loading state while the server is asked. The function that it returns hides the state.
   */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'signedOut'> {
  const wrong = await wrongPins.get()
  // A change without an answer may have replaced the stored PIN.
  const isStored =
    typed === (await getSecurePinCode()) && !(await unconfirmedCredentials.pinCode.get())
  if (isStored && !wrong.length) return 'right'
  // Count the attempt before asking, so that closing the client does not undo it. The PIN itself is noted once
  // it is known to be wrong: until then the server may be asked about it again.
  await wrongPins.set([...wrong, ''])
  if (!isStored && wrong.length + 1 >= TRIES) {
    await logOut(t('General.Errors.NoPinTries'))
    return 'signedOut'
  }
  if (wrong.includes(typed)) return 'wrong'

  // After wrong PINs the server is asked about the right one too, which resets the server's own
  // count.
  const session = endedSessions.count
  const { outcome } = await verifyCredential('pinCode', typed).finally(startWaiting())
  if (session !== endedSessions.count) return 'signedOut'
  if (outcome === 'refused') {
    await wrongPins.set([...wrong, typed])
    return 'wrong'
  }
  if (outcome === 'done' || isStored) {
    await wrongPins.set(outcome === 'done' ? [] : wrong)
    return 'right'
  }
  // Without an answer the attempt stays counted, since the stored PIN needs none: whoever goes offline could
  // try all others.
  // Without the password, which was changed on another phone, no PIN can be checked.
  if ((await getSecurePassword()) || (await unconfirmedCredentials.password.get())) return 'unknown'
  await logOut(t('Errors.InvalidVozaTokenValue'))
  return 'signedOut'
}

/** Whether the server's message is about a wrong PIN, in either language. */
export const isAboutPin = (message: string) => /\bpin\b|الرقم السري/i.test(message)

/**
 * Calls a service with a PIN: the typed one, or else the stored one. The PIN may have been changed on
 * another phone, so a stored PIN that the server rejects is deleted: the server blocks the wallet after
 * several wrong PINs.
 */
export async function withPin<Data>(
  ask: (pin: string) => Promise<Answer<Data>>,
  typed = '',
): Promise<Answer<Data>> {
  const pin = typed ? done(typed) : await getStoredCredential('pinCode')
  // The service was not called yet, so this is a refusal and not an unknown outcome.
  if (pin.outcome !== 'done') return pin.outcome === 'refused' ? pin : refused(noAnswerText())
  const session = endedSessions.count
  const answer = await ask(pin.data)
  if (answer.outcome !== 'refused' || session !== endedSessions.count) return answer
  if (isAboutPin(answer.message)) await forgetRefused('pinCode', pin.data)
  // The message may mean the PIN in other words. Ask, since a later call would send it again.
  else if (!typed) await verifyCredential('pinCode', pin.data)
  return answer
}
