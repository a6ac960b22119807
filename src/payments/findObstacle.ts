import { t } from '../i18n'
import type { Fils } from '../utils/amounts'
import type { Payment } from './descriptor'
import { amountsOf, type PaymentState } from './paymentState'
import type { Rules } from './rules'

/** The message that says why a payment can't be authorised, or '' when it can. */
export function findObstacle(payment: Payment, rules: Rules, state: PaymentState, balance: Fils) {
  const { amount, discount, total } = amountsOf(state)!
  if (!rules.pay) return t('PaymentFlow.Unavailable')
  // A promo code may reduce the total to zero.
  if (!(total > 0 || (total === 0 && discount > 0))) return t('Bills.PleaseEnterCorrectAmount')
  if (rules.needsBalance && balance < total) return t('TransferMoney.CheckBalance')
  const { lower = 0, upper = Infinity } = rules.bounds?.(payment) ?? {}
  if (amount < lower || amount > upper) return t('Bills.between')
  return ''
}
