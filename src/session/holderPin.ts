import { t } from '../i18n'
import { done, refused, type Answer } from '../services/core/answer'
import {
  getSecurePassword,
  getSecurePinCode,
  pinTries,
  refusedCredentials,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { endedSessions, logOut } from './logOut'
import { findValid, forgetRefused, getStoredCredential, verifyCredential } from './validCredentials'

const TRIES = 5
/** The server blocks the wallet after one more refused PIN in a row. */
const MOST_REFUSED = 4

async function triesLeft() {
  const { length } = await refusedCredentials.pinCode.get()
  return Math.min(TRIES - (await pinTries.get()), MOST_REFUSED - length)
}

/** Says how many attempts are left after a wrong PIN was typed. Otherwise empty. */
export const wrongPinText = async () =>
  (await pinTries.get())
    ? t('General.Errors.WrongPIN', { triesLeft: Math.max(0, await triesLeft()) })
    : ''

/**
 * Checks whether a typed PIN is that of the signed-in holder. Everything that asks for the PIN calls
 * this first, so that all attempts are counted together. Only a right PIN resets them. Using them up
 * signs the holder out, before the server blocks the wallet.
 */
export async function tryPin(
  typed: string,
  /**
   * Shows a loading state while the server is asked. The function that it returns hides the state.
   */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'signedOut'> {
  const tries = await pinTries.get()
  // A change without an answer may have replaced the stored PIN.
  const isStored =
    typed === (await getSecurePinCode()) && !(await unconfirmedCredentials.pinCode.get())
  if (isStored && !tries) return 'right'
  // Count the attempt before asking, so that closing the client does not undo it.
  await pinTries.set(tries + 1)

  const session = endedSessions.count
  // All tries were already used if the client was closed during the last one.
  const { outcome } =
    tries < TRIES || isStored ? await ask(typed).finally(startWaiting()) : refused()
  if (session !== endedSessions.count) return 'signedOut'
  if (outcome === 'done' || (outcome === 'unknown' && isStored)) {
    await pinTries.set(outcome === 'done' ? 0 : tries)
    return 'right'
  }
  // Without an answer the attempt stays counted, since the stored PIN needs none: whoever goes offline could
  // try all others.
  if ((await triesLeft()) < 1) {
    await logOut(t('General.Errors.NoPinTries'))
    return 'signedOut'
  }
  if (outcome === 'refused') return 'wrong'
  // Without the password, which was changed on another phone, no PIN can be checked.
  if ((await getSecurePassword()) || (await unconfirmedCredentials.password.get())) return 'unknown'
  await logOut(t('Errors.InvalidVozaTokenValue'))
  return 'signedOut'
}

/** Asks the server whether a typed PIN is valid. */
async function ask(typed: string): Promise<Answer> {
  const known = [await getSecurePinCode(), await unconfirmedCredentials.pinCode.get()]
  if (!known.includes(typed)) {
    // While the server accepts a stored PIN, any other is wrong. It isn't sent, since the server counts wrong
    // ones too, and accepting the stored one resets its count.
    const valid = await findValid('pinCode')
    if (valid.outcome === 'done') return valid.data === typed ? valid : refused()
    if (valid.outcome === 'unknown') return valid
    // The PIN was changed on another phone. A refused one may have become valid since, so it is sent once more.
    const wrong = await refusedCredentials.pinCode.get()
    if (wrong.filter((one) => one === typed).length > 1) return refused()
  }
  return verifyCredential('pinCode', typed)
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
