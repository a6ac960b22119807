import { done } from '../services/core/answer'
import type { Payment } from './descriptor'
import { isSame } from './table'
import { sentPayments } from './sentPayments'

/** Marks an unanswered payment as paid, when something other than its answer has shown that it was. */
export async function confirmPaid(payment: Payment) {
  for (const { answer, messageId, payment: sent } of await sentPayments.ofHolder())
    if (!answer && isSame(payment, sent))
      await sentPayments.answer(messageId, done(undefined)).catch(() => {})
}
