import { t } from '../i18n'
import {
  getSecurePinCode,
  getWrongPinCount,
  setWrongPinCount,
} from '../services/core/deviceStorage'
import { logOut } from './logOut'

export const PIN_TRIES = 5

/** How often a wrong PIN may still be typed. */
export const pinTriesLeft = async () => PIN_TRIES - (await getWrongPinCount())

/**
 * Compares a typed PIN with that of the holder who is signed in. All pages that ask for it share the
 * tries, which begin anew with a right PIN only. Who has used them up is signed out.
 */
export async function tryPin(typed: string): Promise<'right' | 'wrong' | 'signedOut'> {
  // A try counts before it is judged: closing the client doesn't win it back.
  await setWrongPinCount((await getWrongPinCount()) + 1)
  if (typed && typed === (await getSecurePinCode())) {
    await setWrongPinCount(0)
    return 'right'
  }
  if ((await pinTriesLeft()) > 0) return 'wrong'
  await logOut(t('General.Errors.NoPinTries'))
  return 'signedOut'
}
