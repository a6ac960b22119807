import { t } from '../i18n'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { getSecurePinCode, PIN_TRIES, pinTries } from '../services/core/deviceStorage'
import type { Credentials } from '../services/core/tokens'
import { storedCredentials } from './credentials'
import { logIn } from './logIn'
import { endedSessions, logOut } from './logOut'

/**
 * Signs in again, to ask the server whether the stored credentials and a changed one are valid. If they aren't, because
 * they were changed on another phone, the page where the holder has to prove them again is open afterwards.
 */
export async function signInAgain(changed: Partial<Credentials> = {}): Promise<Answer> {
  let answer: Answer = refused(t('Login.NoLongerValid'))
  // What it tells in a message, instead of a page, says nothing about the credentials.
  const tell = () => {
    answer = unknown
  }
  const login = await logIn(tell, { credentials: changed, isRenew: true })
  return login ? done(undefined) : answer
}

/** In English and Arabic. */
const isAboutCredentials = (reason: string) => /\bpin\b|password|سري|كلمة/i.test(reason)
let otherRefusals = 0

/**
 * Call when the server has refused a request that had the PIN. The PIN may have been changed on another phone, and
 * several wrong ones block the wallet, so the server is asked about it. A refusal for another reason is believed, but
 * not each time: it may mean the PIN in other words. A sign-in needs this phone's latest SMS code too, and the holder
 * would have to prove the number again if that is outdated.
 */
export async function checkPinAfter(reason: string): Promise<Answer> {
  const isDue = isAboutCredentials(reason) || ++otherRefusals % 3 === 0
  return isDue ? signInAgain() : done(undefined)
}

/** Says how many attempts are left after a wrong one. Otherwise empty. */
export async function wrongPinText() {
  const tries = await pinTries.get()
  return tries ? t('General.Errors.WrongPIN', { triesLeft: PIN_TRIES - tries }) : ''
}

/**
 * Compares a typed PIN or password with that of the signed-in holder. Everything that asks for one calls this first, so
 * that all attempts are counted together, until a right PIN. Using them up signs the holder out.
 *
 * Wrong ones aren't sent, but the server is asked about the stored ones: they may have been changed on another phone.
 * The result `over` means that another page is open now, which tells why.
 */
export async function tryTyped(
  name: 'pinCode' | 'password',
  typed: string,
  /**
   * Shows a loading state while the server is asked. The function that it returns hides the state.
   */
  startWaiting: () => () => void = () => () => {},
): Promise<'right' | 'wrong' | 'unknown' | 'over'> {
  const endTries = async () => {
    await logOut(t('General.Errors.NoTries'))
    return 'over' as const
  }
  // The client was closed during the last try.
  if ((await pinTries.get()) >= PIN_TRIES) return endTries()
  if (typed === (await storedCredentials())[name]) {
    if (name === 'pinCode') await pinTries.set(0)
    return 'right'
  }
  // Before the server is asked, so that neither a lost connection nor closing the client undoes it.
  const tries = await pinTries.count()
  const session = endedSessions.count
  const { outcome } = await signInAgain().finally(startWaiting())
  if (outcome === 'refused' || session !== endedSessions.count) return 'over'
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
