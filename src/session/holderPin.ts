import { t } from '../i18n'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { getSecurePinCode, PIN_TRIES, pinTries } from '../services/core/deviceStorage'
import type { Credentials } from '../services/core/tokens'
import { storedCredentials } from './credentials'
import { logIn } from './logIn'
import { endedSessions, logOut } from './logOut'

/** The credentials were changed on another phone: the page that is open now says so too. */
export const noLongerValid = () => ({ ...refused(t('Login.NoLongerValid')), isTold: true })

/**
 * Signs in again, to find out whether the stored credentials are still valid, with `changed` in place of the stored
 * ones of the same names. Refused if they were changed on another phone. Then the page where the holder proves them
 * again is open, or the holder is signed out.
 */
export async function signInAgain(changed: Partial<Credentials> = {}): Promise<Answer> {
  let answer: Answer = noLongerValid()
  // Invalid credentials open a page. What is told in a message has another reason, such as a lost answer.
  const onMessage = () => {
    answer = unknown
  }
  const login = await logIn(onMessage, { credentials: changed, isRenew: true })
  return login ? done(undefined) : answer
}

/** Whether a message in English or Arabic names the PIN or the password. */
const isAboutCredentials = (reason: string) => /\bpin\b|password|سري|كلمة/i.test(reason)
let otherRefusals = 0

/**
 * Call when the server has refused a request that had the stored PIN. Signs in again to find out whether the PIN was
 * changed on another phone, since several requests with the old one would block the wallet. A sign-in also needs a
 * valid SMS code, and makes the holder prove the number again if another phone has got a newer one. So if the reason
 * names no credential, only every third refusal is checked.
 */
export async function checkPinAfter(reason: string): Promise<Answer> {
  const mayBeWrong = isAboutCredentials(reason) || ++otherRefusals % 3 === 0
  return mayBeWrong ? signInAgain() : done(undefined)
}

/** Says how many attempts are left after a wrong one. Otherwise empty. */
export async function wrongPinText() {
  const tries = await pinTries.get()
  return tries ? t('General.Errors.WrongPIN', { triesLeft: PIN_TRIES - tries }) : ''
}

/**
 * Compares a typed PIN or password with the stored one of the signed-in holder. Everything that asks for one calls this
 * first, so that all wrong ones are counted together, until a right PIN. The fifth signs the holder out.
 *
 * A wrong one isn't sent to the server, which would block the wallet after several. But the stored one may be outdated,
 * so it is checked by signing in again.
 *
 * After `redirected` another page is open, which says why.
 */
export async function tryTyped(
  name: 'pinCode' | 'password',
  typed: string,
  /** Shows that the server is being asked. Returns a function that ends this. */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'redirected'> {
  const endTries = async () => {
    await logOut(t('General.Errors.NoTries'))
    return 'redirected' as const
  }
  // The client was closed before it could sign the holder out.
  if ((await pinTries.get()) >= PIN_TRIES) return endTries()
  if (typed === (await storedCredentials())[name]) {
    if (name === 'pinCode') await pinTries.set(0)
    return 'right'
  }
  // Counted before the server is asked, so that closing the client meanwhile gives no extra try.
  const tries = await pinTries.count()
  const session = endedSessions.count
  const { outcome } = await signInAgain().finally(startWaiting())
  if (outcome === 'refused' || session !== endedSessions.count) return 'redirected'
  if (tries >= PIN_TRIES) return endTries()
  return outcome === 'done' ? 'wrong' : 'unknown'
}

/** Calls a service with the holder's PIN. */
export async function withPin<Data>(
  ask: (pin: string) => Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const session = endedSessions.count
  const pin = await getSecurePinCode()
  const answer = pin ? await ask(pin) : refused(t('Login.NoLongerValid'))
  if (answer.outcome === 'refused' && session === endedSessions.count)
    await checkPinAfter(answer.message)
  return answer
}
