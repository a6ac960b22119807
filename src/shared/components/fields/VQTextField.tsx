import { useId, useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink } from '../../theme'
import { AppText } from '../content/AppText'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { FieldMessage } from './FieldMessage'
import { Moving } from '../motion/Moving'
import { Touchable, type FocusTarget } from '../buttons/Touchable'

export type VQTextFieldProps = Pick<
  BaseInputProps,
  | 'keyboardType'
  | 'maxLength'
  | 'secureTextEntry'
  | 'onSubmitEditing'
  | 'autoComplete'
  | 'autoFocus'
  | 'autoCorrect'
  | 'spellCheck'
  | 'returnKeyType'
  | 'blurOnSubmit'
  | 'ref'
> & {
  /** Handed back to `onChange` and `onPress`. */
  name?: string
  /** "input" takes typing; any other field is a button that lets the holder pick. */
  type?: string
  title?: string
  value?: string | null
  placeholder?: string
  onChange?: (name: string, text: string) => void
  onPress?: (name: string) => void
  /** Any text turns the field red; the words to show go into `description`. */
  error?: string | null
  description?: string | null
  rightIcon?: ReactNode
  labelBackgroundColor?: string
  editable?: boolean
  /** Keeps the label on the border of an empty field too. */
  isFocus?: boolean
  onTextFocus?: () => void
  /** A size of the label that stays the same. */
  fontManagement?: number
  height?: number
  multiline?: boolean
}

const LINE = 56

/** The outlined field of the classic forms. The space under it belongs to its message. */
export function VQTextField({
  name = '',
  type,
  title,
  value,
  placeholder = '',
  onChange,
  onPress,
  error,
  description,
  rightIcon,
  labelBackgroundColor = AppColors.white,
  editable = true,
  isFocus,
  onTextFocus,
  fontManagement,
  height = LINE,
  multiline,
  ...input
}: VQTextFieldProps) {
  const messageId = useId()
  const [isFocused, setFocused] = useState(false)
  const isTyped = type === 'input'
  const label = title || (isTyped ? '' : placeholder)
  const isUp = !!value || isFocused || !!isFocus
  const fontSize = isRTL() ? 20 : 16
  const tone = (color: string) => (error ? AppColors.errorRed : color)
  const valueColor = tone(editable ? AppColors.black : ink.soft)
  const press = onPress && (() => onPress(name))
  const backgroundColor = editable ? labelBackgroundColor : AppColors.fieldDisabledGray
  const frame: StyleProp<ViewStyle> = [
    styles.frame,
    {
      height: isTyped ? height : LINE,
      backgroundColor,
      borderColor: tone(isFocused ? AppColors.outlineBlue : AppColors.gray),
    },
  ]

  const described = { 'aria-describedby': messageId }
  const icon = !!rightIcon && <View style={styles.end}>{rightIcon}</View>
  const labelText = !!label && (
    <Moving
      at={isUp ? {} : { y: LINE / 2, scale: fontManagement ? 1 : fontSize / (fontSize - 2) }}
      duration={300}
      pointerEvents="none"
      // The field itself is called by this text.
      aria-hidden
      style={[styles.label, { transformOrigin: isRTL() ? 'right center' : 'left center' }]}
    >
      {isUp && <View style={[styles.gap, { backgroundColor }]} />}
      <AppText
        numberOfLines={1}
        color={tone(ink.soft)}
        style={[styles.labelText, { fontSize: fontManagement || fontSize - 2 }]}
      >
        {label}
      </AppText>
    </Moving>
  )

  return (
    <View style={styles.field}>
      {isTyped ? (
        <View style={frame}>
          <BaseInput
            {...input}
            {...({ ...described, 'aria-invalid': !!error } as object)}
            aria-label={label}
            accessibilityHint={description ?? undefined}
            value={value ?? ''}
            placeholder={placeholder}
            // The label stands in its place.
            {...(!isUp && { placeholderTextColor: 'transparent' })}
            editable={editable}
            multiline={multiline}
            onChangeText={(text) => onChange?.(name, text)}
            onPressIn={press}
            onFocus={() => {
              setFocused(true)
              onTextFocus?.()
            }}
            onBlur={() => setFocused(false)}
            style={[styles.input, multiline && styles.lines, { fontSize, color: valueColor }]}
          />
          {icon && press && editable ? (
            <Touchable label={label} onPress={press}>
              {icon}
            </Touchable>
          ) : (
            icon
          )}
          {labelText}
        </View>
      ) : (
        <Touchable
          {...described}
          ref={input.ref as FocusTarget}
          label={[label, value].filter(Boolean).join(', ')}
          disabled={!editable}
          onPress={press}
          style={frame}
        >
          <AppText
            // Digits have the same font in both languages.
            numberOfLines={1}
            color={value ? valueColor : tone(ink.muted)}
            style={[
              styles.value,
              !!rightIcon && styles.besideIcon,
              { fontSize: /^[\d/]+$/.test(value ?? '') ? 16 : fontSize },
            ]}
          >
            {value || (isUp ? placeholder : '')}
          </AppText>
          {icon}
          {labelText}
        </Touchable>
      )}
      <FieldMessage id={messageId} text={description ?? ''} isError={!!error} />
    </View>
  )
}

const LABEL = 20

const styles = StyleSheet.create({
  field: { marginTop: LABEL / 2, marginHorizontal: 10 },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1.4,
    borderRadius: 10,
    borderCurve: 'continuous',
  },
  // Arabic lines are higher and stand out above and below alike.
  label: {
    position: 'absolute',
    start: 10,
    top: -1.4 - LABEL / 2,
    height: LABEL,
    maxWidth: '90%',
    justifyContent: 'center',
  },
  // Only the border makes room: a field that can't be edited has another colour than the page.
  gap: { position: 'absolute', start: 0, end: 0, top: LABEL / 2 - 1, height: 3 },
  labelText: { lineHeight: LABEL, flexShrink: 0, paddingHorizontal: 10 },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0, paddingHorizontal: 20 },
  lines: { paddingTop: 15, textAlignVertical: 'top' },
  value: { lineHeight: 24, flex: 1, paddingHorizontal: 20 },
  besideIcon: { paddingEnd: 0 },
  // As wide as an icon that answers taps, so that all icons of a form stand in one line.
  end: { minWidth: 50, alignItems: 'center' },
})
