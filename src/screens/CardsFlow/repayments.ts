import { t } from '../../i18n'
import type { CreditCardFullInfo } from '../../services/heldCreditCards'
import { plainDinars } from '../../utils/amounts'

export type Repayment = { id: 'full' | 'due' | 'minimum'; title: string; amount: string }

/**
 * Suggested repayments. An unknown amount is empty. If the available balance exceeds the limit, the full
 * amount is 0.
 */
export const repaymentsOf = ({
  creditLimit,
  availableBalance,
  outstandingBalance,
  dueAmount,
}: CreditCardFullInfo): Repayment[] => [
  {
    id: 'full',
    title: t('CreditCards.PayFullAmount'),
    amount: plainDinars(Math.max(0, creditLimit - availableBalance)),
  },
  { id: 'due', title: t('CreditCards.DueAmount'), amount: outstandingBalance },
  { id: 'minimum', title: t('CreditCards.MinAmount'), amount: dueAmount },
]
