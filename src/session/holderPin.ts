import { t } from '../i18n'
import { refused, type Answer } from '../services/core/answer'
import {
  getSecurePassword,
  getSecurePinCode,
  unconfirmedCredentials,
  UNTYPED,
  wrongCredentials,
} from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { endedSessions, logOut } from './logOut'
import { dropRefused, getStoredCredential, verifyCredential } from './replaceCredential'

export const PIN_TRIES = 5

const wrongPins = wrongCredentials.pinCode

/** How many attempts are left after a wrong PIN was typed. */
export async function pinTriesLeft() {
  const wrong = await wrongPins.get()
  return wrong.some((pin) => pin !== UNTYPED) ? PIN_TRIES - wrong.length : PIN_TRIES
}

/** Whether a typed PIN is the stored one, and no unconfirmed change may have replaced it. */
export const isStoredPin = async (typed: string) =>
  typed !== '' &&
  typed === (await getSecurePinCode()) &&
  !(await unconfirmedCredentials.pinCode.get())

/**
 * Checks whether a typed PIN is that of the signed-in holder. A PIN that differs from the stored
 * one may have been chosen on another phone: the server is asked, once for each PIN. All pages that
 * ask for the PIN share the attempts, and only a right PIN resets them. Using them up signs the
 * holder out, before the server blocks the wallet.
 */
export async function tryPin(
  typed: string,
  /**
   * Shows a loading state while the server is asked. The function that it returns hides the state.
   */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'signedOut'> {
  const wrong = await wrongPins.get()
  // Count the attempt before checking it, so that closing the client does not undo it.
  await wrongPins.set([...wrong, typed])
  const isStored = await isStoredPin(typed)
  if (isStored && !wrong.length) {
    await wrongPins.set([])
    return 'right'
  }
  if (!isStored && wrong.length + 1 >= PIN_TRIES) {
    await logOut(t('General.Errors.NoPinTries'))
    return 'signedOut'
  }
  if (typed.length !== 4 || wrong.includes(typed)) return 'wrong'

  // After wrong PINs the server is asked about the right one too, which resets the server's own
  // count.
  const session = endedSessions.count
  const stopWaiting = startWaiting()
  try {
    const { outcome } = await verifyCredential('pinCode', typed)
    if (session !== endedSessions.count) return 'signedOut'
    if (outcome === 'done') return 'right'
    if (outcome === 'refused') return 'wrong'
    await wrongPins.set(isStored ? wrong : [...wrong, ''])
    if (isStored) return 'right'
    // Without the password, which was changed on another phone, no PIN can be checked.
    if ((await getSecurePassword()) || (await unconfirmedCredentials.password.get()))
      return 'unknown'
    await logOut(t('Errors.InvalidVozaTokenValue'))
    return 'signedOut'
  } finally {
    stopWaiting()
  }
}

/** Recognises the server's message about a wrong PIN, in either language. */
const aboutPin = /\bpin\b|الرقم السري/i

/**
 * Calls a service with the stored PIN. The PIN may have been changed on another phone, so a stored PIN
 * that the server rejects is deleted: the server blocks the wallet after several wrong PINs.
 */
export async function withPin<Data>(
  ask: (pin: string) => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const pin = await getStoredCredential('pinCode')
  // The service was not called yet, so this is a refusal and not an unknown outcome.
  if (pin.outcome !== 'done') return pin.outcome === 'refused' ? pin : refused(noAnswerText())
  const session = endedSessions.count
  const answer = await ask(pin.data)
  if (answer.outcome !== 'refused' || session !== endedSessions.count) return answer
  if (aboutPin.test(answer.message)) await dropRefused('pinCode', pin.data)
  else await verifyCredential('pinCode', pin.data, { isUntyped: true })
  return answer
}
