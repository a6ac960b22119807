import { t } from '../../i18n'
import { atLeast, payable, required } from '../../utils/rules'

export type AmountType = 'Mandatory' | 'Optional'

/** The rules of the amount in a form that lets the payer choose it, or does not. */
export const amountField = () => ({
  isVisible: ({ amountType }: { amountType: AmountType }) => amountType === 'Mandatory',
  check: [payable()],
  rules: [required(t('TransferMoney.EnterAmount')), atLeast(1, t('TransferMoney.EnterAmount'))],
})
