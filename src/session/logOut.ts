import { resetTo } from '../navigation/navigationRef'
import { otherPages } from '../platform/otherPages'
import { takenFiles } from '../platform/takenFiles'
import { pinTries, secureStorage } from '../services/core/deviceStorage'
import { unlinkPush } from '../services/pushLink'
import { forgetHolder } from '../store/slices'
import { persistor, store } from '../store/store'
import { noCredentials, storeCredentials } from './credentials'

const ignore = () => {}

/**
 * Counts the sessions that have ended. Compare it before and after a request: an answer that was
 * asked for in an earlier session must be ignored.
 */
export const endedSessions = { count: 0 }

/** Deletes the holder's data on this phone. A part that fails does not stop the others. */
export async function resetLoginData() {
  endedSessions.count++
  // First, while requests still carry the holder's token.
  unlinkPush().catch(ignore)
  await storeCredentials(noCredentials)
  await pinTries.set(0)
  takenFiles.discardAll().catch(ignore)
  await secureStorage.delete('privateToken')
  store.dispatch(forgetHolder())
  persistor.save()
  otherPages.tellHolder()
}

/**
 * Signs out and opens the page that asks for the wallet number. `notice` explains a sign-out that
 * the holder did not ask for.
 */
export async function logOut(notice?: string) {
  await resetLoginData()
  resetTo('LoginStackScreen', { screen: 'WalletNumber', params: { notice } })
}
