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

const identityOf = (payment: Payment) => JSON.stringify(rulesFor(payment).identity(payment))

export const isSame = (one: Payment, other: Payment) =>
  one.paymentType === other.paymentType && identityOf(one) === identityOf(other)
