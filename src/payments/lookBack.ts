import { dataOf, done } from '../services/core/answer'
import { shows } from '../services/core/changes'
import { getTransactions } from '../services/transactions'
import { fetchUserBalance } from '../store/cardSlices'
import { store } from '../store/store'
import { toFils } from '../utils/amounts'

/**
 * What tells a holder whether a payment without an answer was made: the balance as it is now, and the
 * latest transactions. What couldn't be read is left out: an old figure would say that nothing was paid.
 */
export const lookBack = shows(['balance', 'transactions'], async () => {
  const [balance, movements] = await Promise.all([
    store.dispatch(fetchUserBalance.anew()),
    getTransactions(),
  ])
  return done({
    balance: balance.outcome === 'done' ? toFils(balance.data) : undefined,
    movements: dataOf(movements),
  })
})
