import { navigate, navigationRef } from '../navigation/navigationRef'
import { isUpdateForced, isWalletStopped } from '../services/walletStatus'
import { holderNow } from '../store/store'
import { logOut } from './logOut'

/**
 * The way out of an update of the holder's data, to the home page or a page back. A holder who may do
 * nothing before the data is true is signed out: there is no way around the update. Who only looked at
 * the data goes back.
 */
export function goBackButton({ isGoHome = false } = {}) {
  const { walletStatus } = holderNow()
  if ((isGoHome ? isWalletStopped : isUpdateForced)(walletStatus)) return void logOut()
  if (isGoHome || !navigationRef.canGoBack()) navigate('HomeScreen')
  else navigationRef.goBack()
}
