import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { arabicToEnglishNumbers, numberReplaceRegEx } from '../../../utils/inputRules'
import { longAbsences } from '../../returns'
import { ScreenWidth } from '../../screen'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { CodeBoxes } from './CodeBoxes'

type Props = {
  /** How many digits the code has. */
  maxLength: number
  /** Receives the Latin digits after every change, also when the boxes are cleared. */
  onChange?: (code: string) => void
  /** Shows asterisks. The digits are also cleared by a long absence, so that nobody else can use them. */
  isSecure?: boolean
  /** Clears the boxes when it becomes true. Screens that store the code pass whether their copy is empty. */
  clearInput?: boolean
  /** What screen readers say with the field: the page gives it the focus, so its text before the field isn't read. */
  description?: string
  /** The element with the description. */
  descriptionId?: string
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
  description,
  descriptionId,
  ref,
}: Props) {
  const [code, setCode] = useState('')
  const [isFocused, setFocused] = useState(false)
  const [wasCleared, setWasCleared] = useState(clearInput)

  if (clearInput !== wasCleared) {
    setWasCleared(clearInput)
    if (clearInput) setCode('')
  }
  const change = (typed: string) => {
    // A code that was pasted or filled in behind some digits replaces them. No `maxLength`: it would cut a
    // pasted message before its code.
    const added = typed.startsWith(code) ? typed.slice(code.length) : typed
    const next = codeIn(added, maxLength) ?? codeIn(typed, maxLength) ?? numberReplaceRegEx(typed)
    // The parent checks a complete code at once, so the same code must not be reported twice.
    if (next.length > maxLength || next === code) return
    setCode(next)
    onChange?.(next)
  }
  const empty = useEffectEvent(() => change(''))
  useEffect(() => (isSecure ? longAbsences.add(() => empty()) : undefined), [isSecure])

  return (
    <View style={styles.entry}>
      <CodeBoxes
        length={maxLength}
        value={isSecure ? '*'.repeat(code.length) : code}
        isFocused={isFocused}
      />
      <BaseInput
        ref={ref}
        {...(!!description && { 'aria-describedby': descriptionId })}
        accessibilityHint={description}
        aria-label={`${t('General.Code')}, ${t('General.Digits', { digits: maxLength })}`}
        value={code}
        onChangeText={change}
        // Not on focus: the boxes also get it back when a message closes, and phones keep it under the message.
        onPressIn={() => change('')}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType="number-pad"
        // Also set for PINs, since it keeps password managers from storing them.
        autoComplete="one-time-code"
        secureTextEntry={isSecure}
        caretHidden
        style={styles.input}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  entry: { width: ScreenWidth - 40, maxWidth: '100%', alignSelf: 'center' },
  // iOS sends no touches to a fully transparent field.
  input: { ...StyleSheet.absoluteFill, opacity: 0.02, fontSize: 16, color: 'transparent' },
})
