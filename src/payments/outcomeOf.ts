import { t } from '../i18n'
import { money } from '../utils/amounts'
import type { SentPayment } from './sentPayments'

const outcomes = {
  payment: {
    done: 'PaymentFlow.ToldPaid',
    refused: 'PaymentFlow.ToldRefused',
    unknown: 'PaymentFlow.MaybePaid',
  },
  request: {
    done: 'PaymentFlow.ToldDone',
    refused: 'PaymentFlow.ToldNotDone',
    unknown: 'PaymentFlow.MaybeDone',
  },
} as const

type Sent = Pick<SentPayment, 'total' | 'payee' | 'isRequest' | 'answer'>

/** The outcome of a payment as one text, for holders who left its page before the answer came. */
export function outcomeOf({ total, payee, isRequest, answer }: Sent) {
  const told = t(outcomes[isRequest ? 'request' : 'payment'][answer?.outcome ?? 'unknown'])
  const outcome = answer?.outcome === 'refused' ? `${told} ${answer.message}`.trim() : told
  return t(payee ? 'PaymentFlow.OutcomeFor' : 'PaymentFlow.Outcome', {
    amount: money(total),
    payee,
    outcome,
  })
}
