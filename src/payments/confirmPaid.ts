import { done } from '../services/core/answer'
import type { Payment } from './descriptor'
import { isSame } from './rules'
import { loadRules } from './table'
import { paymentsUnderWay } from './underWay'

/** Something else than its answer has shown that a payment went through: the holder is told so. */
export async function confirmPaid(payment: Payment) {
  const rules = await loadRules(payment)
  for (const { answer, messageId, payment: sent } of await paymentsUnderWay.ofHolder())
    if (!answer && isSame(rules, payment, sent))
      await paymentsUnderWay.answer(messageId, done(undefined)).catch(() => {})
}
