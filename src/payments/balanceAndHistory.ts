import { dataOf, done } from '../services/core/answer'
import { shows } from '../services/core/changes'
import { getTransactions } from '../services/transactions'
import { fetchUserBalance } from '../store/cardSlices'
import { store } from '../store/store'
import { toFils } from '../utils/amounts'

/**
 * Reads the balance and the latest transactions, from which the holder sees whether an unanswered
 * payment was made. What can't be read is undefined: an old balance would say that nothing was paid.
 */
export const getBalanceAndHistory = shows(['balance', 'transactions'], async () => {
  const [balance, transactions] = await Promise.all([
    store.dispatch(fetchUserBalance.refetch()),
    getTransactions(),
  ])
  const data = {
    balance: balance.outcome === 'done' ? toFils(balance.data) : undefined,
    transactions: dataOf(transactions),
  }
  // A refusal may mean that there are none.
  return { ...done(data), missing: transactions.outcome === 'unknown' ? transactions : undefined }
})
