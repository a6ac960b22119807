import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { numberReplaceRegEx } from '../../../utils/inputRules'
import { ScreenWidth } from '../../screen'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { CodeBoxes } from './CodeBoxes'

type Props = {
  /** How many digits the code has. */
  maxLength: number
  /** Receives the Latin digits after every change, also when the holder begins anew. */
  onChange?: (code: string) => void
  /** Shows stars. */
  isSecure?: boolean
  /** Empties the boxes when it turns true: give whether the screen's own copy is empty. */
  clearInput?: boolean
  /** What the code is, for screen readers. */
  label?: string
  autoFocus?: boolean
  ref?: BaseInputProps['ref']
}

/** A code in boxes, typed, pasted or offered by the phone from the message that brought it. */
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
    // No limit on the field itself: it would cut a pasted message before the code.
    const next = numberReplaceRegEx(typed).slice(0, maxLength)
    // The owner checks a complete code at once: it must not get the same one twice.
    if (next === code) return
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
          // Looking up the code in another window is no new beginning.
          hasLeftWindow.current = globalThis.document?.activeElement === (target as unknown)
        }}
        keyboardType="number-pad"
        // For secrets too: it also keeps password managers from storing them.
        autoComplete="one-time-code"
        secureTextEntry={isSecure}
        autoCorrect={false}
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
  // A field that is quite transparent gets no touches on iOS.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, fontSize: 16, color: 'transparent' },
})
