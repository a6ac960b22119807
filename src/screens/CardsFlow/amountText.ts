import { t } from '../../i18n'
import type { CardTransaction } from '../../services/cards'

/** What a card has paid, as the server writes it but for digits beyond the fils. */
export const amountText = ({ TransactionAmount }: Pick<CardTransaction, 'TransactionAmount'>) =>
  `${TransactionAmount.replace(/(\.\d{3}).*/, '$1')}\u00A0${t('currency').trim()}`
