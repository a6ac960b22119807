import { reread, type Topic } from '../services/core/changes'

/** All topics that some type of payment changes. */
const touched: Topic[] = [
  'balance',
  'transactions',
  'cards',
  'moneyRequests',
  'remittances',
  'recipients',
]

/** Reloads the data that a payment may have changed. Also needed after a refused or unanswered one. */
export const refresh = () => void reread(touched)
