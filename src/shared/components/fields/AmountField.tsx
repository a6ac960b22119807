import { useState } from 'react'
import { isRTL, t } from '../../../i18n'
import { validateAmountWithoutBalance } from '../../../utils/amounts'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

const RIGHT_TO_LEFT = '\u202B'

type Props = Omit<VQTextFieldProps, 'type' | 'keyboardType' | 'multiline' | 'secureTextEntry'> & {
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
  // "5." shows its decimal point, but its value is "5". With `decimals={0}` the point is shown too, and digits
  // after it are ignored: otherwise typing "12.5" would give 125.
  const [typed, setTyped] = useState('')
  const change = (text: string) => {
    const { number } = validateAmountWithoutBalance(text, undefined, integerDigits, decimals)
    setTyped(number)
    onChange?.(number.replace(/\.$/, ''))
  }
  const currency = t('currency').trim()
  return (
    <VQTextField
      title={t('CorporateFlow.Amount')}
      // An empty field has no text that sets its direction.
      placeholder={
        placeholder ?? `${isRTL() ? RIGHT_TO_LEFT : ''}${decimals ? '0.00' : '0'} ${currency}`
      }
      autoComplete="off"
      rightIcon={
        value ? (
          <AppText color={ink.soft} aria-hidden>
            {currency}
          </AppText>
        ) : undefined
      }
      {...field}
      value={typed === `${value}.` ? typed : value}
      type="input"
      keyboardType={decimals ? 'decimal-pad' : 'number-pad'}
      onChange={change}
    />
  )
}
