import { useState } from 'react'
import { isRTL, t } from '../../../i18n'
import { validateAmountWithoutBalance } from '../../../utils/amounts'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { VQTextField, type VQTextFieldProps } from './VQTextField'

const RIGHT_TO_LEFT = '\u202B'

type Props = Omit<VQTextFieldProps, 'type' | 'keyboardType' | 'multiline' | 'secureTextEntry'> & {
  /** How many digits the amount takes before and after its point. */
  integerDigits?: number
  decimals?: number
}

/** An amount in dinars. Whatever is typed or pasted, its value has Latin digits and at most one point. */
export function AmountField({
  integerDigits,
  decimals = 3,
  value,
  placeholder,
  onChange,
  ...field
}: Props) {
  // A point behind the last digit is shown, but "5." is the amount 5. A whole amount shows it too, and takes
  // nothing after it: without the point in sight, the 5 of "12.5" would make 125.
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
      // An empty field has no direction of its own.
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
