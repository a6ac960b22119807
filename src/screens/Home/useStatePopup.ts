import { useState } from 'react'
import { getWalletNeedUpdate, isUpdateForced } from '../../services/walletStatus'
import { holderNow, useAppSelector } from '../../store/store'
import { statePopupOf } from './statePopups'

/**
 * State of the pop-up about the wallet, which is chosen when the page opens. A mandatory data update takes
 * precedence at any time, and can't be closed.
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
