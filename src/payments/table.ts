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

/** For a type of another release, which a link or a stored payment may have. */
const unavailable: Rules = {
  identity: (payment) => [JSON.stringify(payment)],
  quote: () => refused(t('PaymentFlow.Unavailable')),
  rows: () => [],
}

export const rulesFor = ({ paymentType }: Payment) =>
  Object.hasOwn(types, paymentType) ? (types[paymentType] as Rules) : unavailable

/**
 * A name or an alias is the same in capital letters and without blanks. Undefined for a payment whose data another
 * release has stored in a form that the rules can't read.
 */
function identityOf(payment: Payment) {
  try {
    return JSON.stringify(rulesFor(payment).identity(payment)).toUpperCase().replace(/\s/g, '')
  } catch {
    return undefined
  }
}

export function isSame(one: Payment, other: Payment) {
  const identity = identityOf(one)
  return one.paymentType === other.paymentType && !!identity && identity === identityOf(other)
}
