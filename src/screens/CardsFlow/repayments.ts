import { t } from '../../i18n'
import type { CreditCardFullInfo } from '../../services/heldCreditCards'
import type { Fils } from '../../utils/amounts'

export type Repayment = { id: 'full' | 'due' | 'minimum'; title: string; amount: string }

/** Text of an amount for an input, without trailing zeros. Empty if the amount is unknown. */
export const typedAmount = (fils?: Fils) => (fils === undefined ? '' : String(fils / 1000))

/** Suggested repayments. If the available balance exceeds the limit, the full amount is 0. */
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
