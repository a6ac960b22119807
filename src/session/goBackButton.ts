import { navigate, navigationRef } from '../navigation/navigationRef'
import { isUpdateForced, isWalletStopped } from '../services/walletStatus'
import { holderNow } from '../store/store'
import { logOut } from './logOut'

/**
 * Leaves the update of the holder's data, to the home page or to the previous page. A holder whose
 * wallet is stopped until the data is updated is signed out instead, with a notice if there is one.
 */
export function goBackButton({ isGoHome = false, notice = '' } = {}) {
  const { walletStatus } = holderNow()
  const isClosed = isGoHome ? isWalletStopped(walletStatus) : isUpdateForced(walletStatus)
  if (isClosed) return void logOut(notice)
  if (isGoHome || !navigationRef.canGoBack()) navigate('HomeScreen')
  else navigationRef.goBack()
}
