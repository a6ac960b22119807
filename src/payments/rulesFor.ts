import { t } from '../i18n'
import { refused } from '../services/core/answer'
import bills from './bills'
import cards from './cards'
import cash from './cash'
import type { Payment, PaymentType } from './descriptor'
import recharge from './recharge'
import remittance from './remittance'
import type { Family, Rules } from './rules'
import shops from './shops'
import transfers from './transfers'

const types = {
  ...bills,
  ...cards,
  ...cash,
  ...recharge,
  ...remittance,
  ...shops,
  ...transfers,
} satisfies Family<PaymentType>

/** For types that only another release has, in a link or in a stored payment. */
const unavailable: Rules = {
  identity: (payment) => [JSON.stringify(payment)],
  quote: () => refused(t('PaymentFlow.Unavailable')),
  rows: () => [],
}

export const rulesFor = ({ paymentType }: Payment) =>
  Object.hasOwn(types, paymentType) ? (types[paymentType] as Rules) : unavailable

/**
 * Capital letters and blanks are ignored, since they make no difference in names and aliases. Undefined if another
 * release has stored the payment in a form that the rules can't read.
 */
function identityOf(payment: Payment) {
  try {
    return JSON.stringify(rulesFor(payment).identity(payment)).toUpperCase().replace(/\s/g, '')
  } catch {
    return undefined
  }
}

/** Whether two payments have the same type and the same `identity`. */
export function isSamePayment(one: Payment, other: Payment) {
  const identity = identityOf(one)
  return one.paymentType === other.paymentType && !!identity && identity === identityOf(other)
}
