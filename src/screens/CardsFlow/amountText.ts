import type { CardTransaction } from '../../services/cards'
import { withCurrency } from '../../utils/amounts'

/** What a card has paid, as the server writes it but for digits beyond the fils. */
export const amountText = ({ TransactionAmount }: Pick<CardTransaction, 'TransactionAmount'>) =>
  withCurrency(TransactionAmount.replace(/(\.\d{3}).*/, '$1'))
