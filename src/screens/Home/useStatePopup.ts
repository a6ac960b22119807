import { useState } from 'react'
import { getWalletNeedUpdate, isUpdateForced } from '../../services/walletStatus'
import { holderNow, useAppSelector } from '../../store/store'
import { statePopupOf } from './statePopups'

/**
 * The one thing that the wallet's state asks of the holder when the page opens. An update without which
 * the wallet is stopped comes before all else, whenever the server asks for it, and can't be closed.
 */
export function useStatePopup() {
  const status = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletStatus)
  const [first] = useState(() => statePopupOf(holderNow()))
  const [isLeft, setLeft] = useState(false)
  const isForced = isUpdateForced(status)
  const isDue = !!first && !isLeft && (first !== 'kyc' || getWalletNeedUpdate(status))
  return {
    popup: isForced ? 'kyc' : first,
    isOpen: isForced || isDue,
    close: () => setLeft(!isForced),
  }
}
