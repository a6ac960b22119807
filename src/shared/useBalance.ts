import { fetchUserBalance } from '../store/cardSlices'
import { changeHolder, useAppSelector } from '../store/store'
import { useAnswer } from './useAnswer'
import { toFils } from '../utils/amounts'

/** The holder's balance, and whether the holder wants to see it. */
export function useBalance(options?: { onFocus?: boolean; isReady?: boolean }) {
  const { data, isLoading, reload } = useAnswer(fetchUserBalance, undefined, options)
  const isShown = useAppSelector((state) => state.userSettings.UserSettings.showBalance ?? true)
  // Until the first answer, use the balance from the sign-in.
  const first = useAppSelector((state) => state.userSettings.UserSettings.balance)
  const isOutdated = useAppSelector(fetchUserBalance.isOutdated)
  const lastBalance = isOutdated ? NaN : toFils(data ?? first ?? NaN)
  const isUnknown = Number.isNaN(lastBalance)
  const isOld = useAppSelector(fetchUserBalance.hasFailed) && !isUnknown
  return {
    /** NaN while it is unknown, so that no amount is refused for exceeding an old one. */
    balance: isOld ? NaN : lastBalance,
    /** What to show: the last balance that was read, or NaN if it has changed since. */
    lastBalance,
    /** The balance couldn't be read again. */
    isOld,
    isLoading: isUnknown && isLoading,
    isShown,
    toggle: () => changeHolder({ showBalance: !isShown }),
    reload,
  }
}
