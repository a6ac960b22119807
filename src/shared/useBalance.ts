import { fillUserSettings } from '../store/accountSlices'
import { holderNow, useAppDispatch, useAppSelector } from '../store/store'
import { toFils } from '../utils/amounts'

/** The holder's balance, NaN while it is unknown, and whether the holder wants to see it. */
export function useBalance() {
  const dispatch = useAppDispatch()
  const isShown = useAppSelector((state) => state.userSettings.UserSettings.showBalance ?? true)
  const balance = useAppSelector(({ userBalance, userSettings }) => {
    const latest = toFils(userBalance.userBalance)
    // Until the first answer it is the one that came with the sign-in. After a change that is too old.
    return Number.isNaN(latest) && !userBalance.isOutdated
      ? toFils(userSettings.UserSettings.balance)
      : latest
  })
  const toggle = () => void dispatch(fillUserSettings({ ...holderNow(), showBalance: !isShown }))
  return { balance, isShown, toggle }
}
