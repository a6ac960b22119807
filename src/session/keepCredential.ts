import { setPrivateToken } from '../services/core/deviceStorage'
import type { Credentials } from '../services/core/tokens'
import { fillUserSettings } from '../store/accountSlices'
import { holderNow, store } from '../store/store'
import { storeCredentials } from './credentials'

/** A credential that the signed-in holder has replaced, with the token that the server gave for it. */
export async function keepCredential(credential: Partial<Credentials>, token?: string) {
  if (token) {
    await setPrivateToken(token)
    void store.dispatch(fillUserSettings({ ...holderNow(), privateToken: token }))
  }
  await storeCredentials(credential)
}
