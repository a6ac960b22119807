import { done } from '../services/core/answer'
import type { Payment } from './descriptor'
import { isSamePayment } from './rulesFor'
import { sentPayments } from './sentPayments'

/** Marks an unanswered payment as paid, when something other than its answer has shown that it was. */
export async function confirmPaid(payment: Payment) {
  for (const { answer, messageId, payment: sent } of await sentPayments.unread())
    if (!answer && isSamePayment(payment, sent))
      await sentPayments.answer(messageId, done(undefined)).catch(() => {})
}
