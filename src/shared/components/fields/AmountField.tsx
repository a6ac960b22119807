import { isRTL, t } from '../../../i18n'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { useAmountText } from './useAmountText'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

const RIGHT_TO_LEFT = '\u202B'

type Props = Omit<VQTextFieldProps, 'keyboardType' | 'multiline' | 'secureTextEntry'> & {
  /** The maximum of digits before and after the decimal point. */
  integerDigits?: number
  decimals?: number
}

/** An amount in dinars. Its value always has Latin digits and at most one decimal point. */
export function AmountField({
  integerDigits,
  decimals = 3,
  value,
  placeholder,
  onChange,
  ...field
}: Props) {
  const text = useAmountText({ value, onChange, integerDigits, decimals })
  const currency = t('currency').trim()
  return (
    <VQTextField
      title={t('CorporateFlow.Amount')}
      // An empty field has no text that sets its direction.
      placeholder={placeholder ?? `${isRTL() ? RIGHT_TO_LEFT : ''}0.00 ${currency}`}
      autoComplete="off"
      rightIcon={
        value ? (
          <AppText color={ink.soft} aria-hidden>
            {currency}
          </AppText>
        ) : undefined
      }
      {...field}
      {...text}
      keyboardType={decimals ? 'decimal-pad' : 'number-pad'}
    />
  )
}
