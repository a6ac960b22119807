import { dataOf, done } from '../services/core/answer'
import { shows } from '../services/core/changes'
import { getTransactions } from '../services/transactions'
import { fetchUserBalance } from '../store/cardSlices'
import { store } from '../store/store'
import { toFils } from '../utils/amounts'

/**
 * Reads the balance and the latest transactions, from which the holder sees whether an unanswered payment was made.
 * What can't be read is undefined: with the last known balance it would look as if nothing was paid.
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
  // The server may refuse the history of a wallet without transactions.
  return { ...done(data), missing: transactions.outcome === 'unknown' ? transactions : undefined }
})
