import { resetTo } from '../navigation/navigationRef'
import { otherPages } from '../platform/otherPages'
import { push } from '../platform/push'
import { takenFiles } from '../platform/takenFiles'
import { UpdateUserPlayerId } from '../services/accountUpdateServices'
import { getSecureWalletID, secureStorage } from '../services/core/deviceStorage'
import { forgetHolder } from '../store/slices'
import { persistor, store } from '../store/store'
import { noCredentials, storeCredentials } from './credentials'

const ignore = () => {}

/** How often a session has ended. An answer to what was asked in an earlier one counts no more. */
export const endedSessions = { count: 0 }

/** Forgets the holder on this phone. A part that fails does not keep the rest of the session alive. */
export async function resetLoginData() {
  endedSessions.count++
  const userName = (await getSecureWalletID().catch(() => null)) ?? ''
  await storeCredentials(noCredentials).catch(ignore)
  // From here on the wallet's messages go to its other phones only.
  void UpdateUserPlayerId({ userName })
  push.unsubscribe().catch(ignore)
  takenFiles.discardAll().catch(ignore)
  await secureStorage.delete('privateToken').catch(ignore)
  store.dispatch(forgetHolder())
  persistor.save()
  otherPages.tellHolder()
}

/**
 * Signs out and opens the entry of the wallet number, with nothing behind it. `notice` tells a holder
 * who did not ask for it what happened.
 */
export async function logOut(notice?: string) {
  await resetLoginData()
  resetTo('LoginStackScreen', { screen: 'WalletNumber', params: { notice } })
}
