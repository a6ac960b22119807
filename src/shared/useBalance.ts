import { fetchUserBalance } from '../store/cardSlices'
import { changeHolder, useAppSelector } from '../store/store'
import { useAnswer } from './useAnswer'
import { toFils } from '../utils/amounts'

/** The holder's balance, NaN while it is unknown, and whether the holder wants to see it. */
export function useBalance(options?: { onFocus?: boolean; isReady?: boolean }) {
  const { data, reload } = useAnswer(fetchUserBalance, undefined, options)
  const isShown = useAppSelector((state) => state.userSettings.UserSettings.showBalance ?? true)
  // Until the first answer, use the balance from the sign-in, unless a change has made it outdated.
  const first = useAppSelector((state) =>
    fetchUserBalance.isOutdated(state) ? undefined : state.userSettings.UserSettings.balance,
  )
  const balance = toFils(data ?? first ?? NaN)
  const toggle = () => changeHolder({ showBalance: !isShown })
  return { balance, isShown, toggle, reload }
}
