import { t } from '../i18n'
import { refused, type Answer } from '../services/core/answer'
import {
  getSecurePinCode,
  getWrongPins,
  setSecurePinCode,
  setWrongPins,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { logOut } from './logOut'
import { keptCredential, verifyCredential } from './replaceCredential'

export const PIN_TRIES = 5

/** How often a wrong PIN may still be typed. */
export const pinTriesLeft = async () => PIN_TRIES - (await getWrongPins()).length

/** Whether this phone can tell by itself that a typed PIN is right. */
export const isKeptPin = async (typed: string) =>
  typed !== '' &&
  typed === (await getSecurePinCode()) &&
  !(await unconfirmedCredentials.pinCode.get())

/**
 * Finds out whether a typed PIN is that of the holder who is signed in. One that this phone doesn't know
 * may have been chosen on another: the server is asked, once for each. All pages that ask for the PIN
 * share the tries, which begin anew with a right one only. Who has used them up is signed out, before the
 * server blocks the wallet.
 */
export async function tryPin(
  typed: string,
  /** Shows that the server is asked, until the function that it gives back is called. */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'signedOut'> {
  const wrong = await getWrongPins()
  // A try counts before it is judged: closing the client doesn't win it back.
  await setWrongPins([...wrong, typed])
  const isKept = await isKeptPin(typed)
  if (isKept && !wrong.length) {
    await setWrongPins([])
    return 'right'
  }
  if (!isKept && wrong.length + 1 >= PIN_TRIES) {
    await logOut(t('General.Errors.NoPinTries'))
    return 'signedOut'
  }
  if (typed.length !== 4 || wrong.includes(typed)) return 'wrong'

  // After wrong ones also a right one, which ends their count at the server.
  const { outcome } = await verifyCredential('pinCode', typed).finally(startWaiting())
  if (outcome === 'done') return 'right'
  if (outcome === 'refused') {
    if (isKept) await setSecurePinCode('')
    return 'wrong'
  }
  await setWrongPins(isKept ? wrong : [...wrong, ''])
  return isKept ? 'right' : 'unknown'
}

/** The server's words for a wrong PIN, in either language. */
const aboutPin = /\bpin\b|الرقم السري/i

/**
 * Asks for something that takes the PIN, with the one on this phone. That may have been changed on
 * another: a wrong one is forgotten, since the server blocks the wallet after some of them.
 */
export async function withPin<Data>(
  ask: (pin: string) => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const pin = await keptCredential('pinCode')
  // Nothing was asked for yet, so nothing can have been done.
  if (pin.outcome !== 'done') return pin.outcome === 'refused' ? pin : refused(noAnswerText())
  const answer = await ask(pin.data)
  if (answer.outcome !== 'refused') return answer
  const isWrong =
    aboutPin.test(answer.message) ||
    (await verifyCredential('pinCode', pin.data, { isUntyped: true })).outcome === 'refused'
  if (isWrong && (await getSecurePinCode()) === pin.data) await setSecurePinCode('')
  return answer
}
