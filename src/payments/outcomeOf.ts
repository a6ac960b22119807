import { t } from '../i18n'
import { money } from '../utils/amounts'
import type { UnderWay } from './underWay'

const outcomes = {
  done: 'PaymentFlow.ToldPaid',
  refused: 'PaymentFlow.ToldRefused',
  unknown: 'PaymentFlow.MaybePaid',
} as const

/** What holders read of a payment whose page they left before its answer. */
export function outcomeOf({ total, payee, answer }: Pick<UnderWay, 'total' | 'payee' | 'answer'>) {
  const outcome = t(outcomes[answer?.outcome ?? 'unknown'])
  return t(payee ? 'PaymentFlow.OutcomeFor' : 'PaymentFlow.Outcome', {
    amount: money(total),
    payee,
    outcome,
  })
}
