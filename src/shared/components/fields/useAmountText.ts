import { useState } from 'react'
import { changeAmountText, type AmountText } from '../../../utils/typedAmounts'

type Options = {
  value?: string | null
  onChange?: (amount: string) => void
  /** The maximum of digits before and after the decimal point. */
  integerDigits?: number
  decimals?: number
}

/**
 * The props of a text input for an amount. Its value has Latin digits and at most one decimal point. The text
 * may differ from it while it is typed, such as "5." or "1,5"; once the input is left, it shows the value.
 */
export function useAmountText({ value, onChange, integerDigits, decimals }: Options) {
  const [text, setText] = useState<AmountText>()
  const amount = value ?? ''
  const before = text?.value === amount ? text : { shown: amount, value: amount, typed: amount }
  return {
    value: before.shown,
    onChange(next: string) {
      const changed = changeAmountText(before, next, integerDigits, decimals)
      setText(changed)
      onChange?.(changed.value)
    },
    onBlur: () => setText(undefined),
  }
}
