import { fetchUserBalance } from '../store/cardSlices'
import { changeHolder, useAppSelector } from '../store/store'
import { useAnswer } from './useAnswer'
import { toFils } from '../utils/amounts'

/** The holder's balance, and whether the holder wants to see it. */
export function useBalance(options?: { onFocus?: boolean; isReady?: boolean }) {
  const { data, reload } = useAnswer(fetchUserBalance, undefined, options)
  const isShown = useAppSelector((state) => state.userSettings.UserSettings.showBalance ?? true)
  // Until the first answer, use the balance from the sign-in, unless a change has made it outdated.
  const first = useAppSelector((state) =>
    fetchUserBalance.isOutdated(state) ? undefined : state.userSettings.UserSettings.balance,
  )
  const lastBalance = toFils(data ?? first ?? NaN)
  const isPast = useAppSelector(
    (state) => fetchUserBalance.isOutdated(state) || fetchUserBalance.hasFailed(state),
  )
  const isOld = isPast && !Number.isNaN(lastBalance)
  return {
    /** NaN while it is unknown, so that no amount is refused for exceeding an old one. */
    balance: isOld ? NaN : lastBalance,
    /** What to show: the last balance that was read. */
    lastBalance,
    /** The balance wasn't read again since the last change. */
    isOld,
    isShown,
    toggle: () => changeHolder({ showBalance: !isShown }),
    reload,
  }
}
