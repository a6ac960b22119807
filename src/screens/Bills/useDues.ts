import { done } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { loadBillers } from '../../shared/billers'
import { useAnswer } from '../../shared/useAnswer'
import { store, useAppDispatch } from '../../store/store'
import { billsInDoubt } from './billsInDoubt'
import { askDue, billKey, wayOf, type Due } from './keptBills'

/**
 * What is due on kept bills, by their `billKey`, and which of them may have been paid already. Nothing
 * is known until all have answered.
 */
export function useDues(bills: FavoriteRecord[], { withPrePaid = false } = {}) {
  const dispatch = useAppDispatch()
  const distinct = new Map(bills.map((bill) => [billKey(bill), bill]))
  return useAnswer(
    async (_keys: string[]) => {
      await Promise.all(loadBillers(dispatch))
      const dues = new Map<string, Due>()
      const ask = async ([key, bill]: [string, FavoriteRecord]) => {
        const way = wayOf(store.getState(), bill)
        if (way?.isPrePaid && !withPrePaid) return
        const due = await askDue(way)
        dues.set(key, due)
        // Nothing is left to pay: a payment without an answer went through.
        if (due.amount === 0 && !way?.isPrePaid) await billsInDoubt.drop(key)
      }
      await Promise.all([...distinct].map(ask))
      return done({ dues, inDoubt: await billsInDoubt.ofHolder() })
    },
    [...distinct.keys()],
    { onFocus: true },
  )
}
