import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { arabicToEnglishNumbers, numberReplaceRegEx } from '../../../utils/inputRules'
import { ScreenWidth } from '../../screen'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { CodeBoxes } from './CodeBoxes'

type Props = {
  /** How many digits the code has. */
  maxLength: number
  /** Receives the Latin digits after every change, also when the boxes are cleared. */
  onChange?: (code: string) => void
  /** Shows asterisks. */
  isSecure?: boolean
  /** Clears the boxes when it becomes true. Screens that store the code pass whether their copy is empty. */
  clearInput?: boolean
  /** The code's name for screen readers. */
  label?: string
  autoFocus?: boolean
  ref?: BaseInputProps['ref']
}

/**
 * The code in a message. A longer number is another code: a phone's keyboard may offer the one of the last
 * SMS where the PIN is asked for.
 */
const codeIn = (message: string, length: number) =>
  arabicToEnglishNumbers(message)
    .match(/\d+/g)
    ?.find((number) => number.length === length)

/** Boxes for a code that is typed, pasted, or filled in by the phone from an SMS. */
export function VQOTP({
  maxLength,
  onChange,
  isSecure,
  clearInput = false,
  label = t('General.Code'),
  autoFocus,
  ref,
}: Props) {
  const [code, setCode] = useState('')
  const [isFocused, setFocused] = useState(false)
  const [wasCleared, setWasCleared] = useState(clearInput)
  const hasLeftWindow = useRef(false)

  if (clearInput !== wasCleared) {
    setWasCleared(clearInput)
    if (clearInput) setCode('')
  }
  const change = (typed: string) => {
    // No `maxLength`: it would cut a pasted message before its code.
    const digits = numberReplaceRegEx(typed)
    const next = digits.length > maxLength ? codeIn(typed, maxLength) : digits
    // The parent checks a complete code at once, so the same code must not be reported twice.
    if (next === undefined || next === code) return
    setCode(next)
    onChange?.(next)
  }

  return (
    <View style={styles.entry}>
      <CodeBoxes
        length={maxLength}
        value={isSecure ? '*'.repeat(code.length) : code}
        isFocused={isFocused}
        style={styles.digits}
      />
      <BaseInput
        ref={ref}
        aria-label={`${label}, ${t('General.Digits', { digits: maxLength })}`}
        value={code}
        onChangeText={change}
        onFocus={() => {
          setFocused(true)
          if (!hasLeftWindow.current) change('')
        }}
        onBlur={({ target }) => {
          setFocused(false)
          // Returning from another window must not clear the boxes: the holder may have looked up the code there.
          hasLeftWindow.current = globalThis.document?.activeElement === (target as unknown)
        }}
        keyboardType="number-pad"
        // Also set for PINs, since it keeps password managers from storing them.
        autoComplete="one-time-code"
        secureTextEntry={isSecure}
        caretHidden
        autoFocus={autoFocus}
        style={styles.input}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { width: ScreenWidth - 40, maxWidth: '100%', alignSelf: 'center' },
  // Digits run from left to right in Arabic too.
  digits: { direction: 'ltr' },
  // iOS sends no touches to a fully transparent field.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, fontSize: 16, color: 'transparent' },
})
