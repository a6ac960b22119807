import { reread, type Topic } from '../services/core/changes'

/** What payments of one kind or another touch. */
const touched: Topic[] = [
  'balance',
  'transactions',
  'cards',
  'moneyRequests',
  'remittances',
  'recipients',
]

/** After a payment, whatever came of it: no page may go on showing what was true before. */
export const refresh = () => void reread(touched)
