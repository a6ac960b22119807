import { t } from '../i18n'
import { money } from '../utils/amounts'
import type { UnderWay } from './underWay'

/** What a holder reads of a payment without an answer whose page they have left. */
export const stillUnknown = ({ total, payee }: Pick<UnderWay, 'total' | 'payee'>) =>
  t(payee ? 'PaymentFlow.StillUnknown' : 'PaymentFlow.StillUnknownPayee', {
    amount: money(total),
    payee,
  })
