import { t } from '../i18n'
import { isolated, money } from '../utils/amounts'
import type { Payment, PaymentSummaryModel } from './descriptor'
import { amountsOf, type PaymentState } from './paymentState'
import { payeeOf, type Rules } from './rules'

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

/** The total and where it goes, in one line. */
export function totalLine(
  payment: Payment,
  { purpose }: Rules,
  { headerRows, footer }: PaymentSummaryModel,
) {
  const amount = money(footer.totalAmount)
  if (purpose) return `${isolated(purpose(payment))}: ${amount}`
  return t('PaymentFlow.To', { amount, payee: isolated(payeeOf(headerRows)) })
}
