import { t } from '../../i18n'
import type { CreditCardFullInfo } from '../../services/heldCreditCards'
import type { Fils } from '../../utils/amounts'

export type Repayment = { id: 'full' | 'due' | 'minimum'; title: string; amount: string }

/** An amount as one types it: without zeros at its end. What isn't known is an empty text. */
export const typedAmount = (fils?: Fils) => (fils === undefined ? '' : String(fils / 1000))

/** What a holder may repay. Nobody owes a card whose balance lies above its limit. */
export function repaymentsOf({
  creditLimit,
  availableBalance,
  outstandingBalance,
  dueAmount,
}: CreditCardFullInfo): Repayment[] {
  const isKnown = creditLimit !== undefined && availableBalance !== undefined
  const spent = isKnown ? Math.max(0, creditLimit - availableBalance) : undefined
  return [
    { id: 'full', title: t('CreditCards.PayFullAmount'), amount: typedAmount(spent) },
    { id: 'due', title: t('CreditCards.DueAmount'), amount: typedAmount(outstandingBalance) },
    { id: 'minimum', title: t('CreditCards.MinAmount'), amount: typedAmount(dueAmount) },
  ]
}
