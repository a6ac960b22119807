import type { Payment, PaymentSummaryModel } from './descriptor'
import { amountsOf, type PaymentState } from './nextStep'
import type { Rules } from './rules'

/** The rows and amounts of a payment, shown before paying and on the receipt. */
export function summaryOf(
  payment: Payment,
  rules: Rules,
  state: PaymentState,
): PaymentSummaryModel {
  const { amount, fees, discount, total } = amountsOf(state)!
  return {
    headerRows: rules.rows(payment, state.quote!).filter(({ value }) => value.trim()),
    footer: { amount, fees, discount, totalAmount: total },
  }
}
