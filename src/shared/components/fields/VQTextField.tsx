import { useId, useState, type ReactNode } from 'react'
import { Keyboard, Platform, StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { useLook } from '../../look'
import { scale, useScreenWidth } from '../../screen'
import { ink, smooth, space } from '../../theme'
import { Touchable, type FocusTarget } from '../buttons/Touchable'
import { AppText } from '../content/AppText'
import { ToolTip } from '../popups/ToolTip'
import { BaseInput, type BaseInputProps } from './BaseInput'
import { BorderLabel } from './BorderLabel'
import { FieldMessage } from './FieldMessage'

export type VQTextFieldProps = Pick<
  BaseInputProps,
  | 'keyboardType'
  | 'secureTextEntry'
  | 'onSubmitEditing'
  | 'autoComplete'
  | 'autoFocus'
  | 'spellCheck'
  | 'returnKeyType'
  | 'blurOnSubmit'
  | 'ref'
> & {
  title?: string
  value?: string | null
  placeholder?: string
  onChange?: (text: string) => void
  /** Makes the field a button that opens a picker. */
  onPress?: () => void
  /** Any text turns the field red. The message itself goes into `description`. */
  error?: string | null
  description?: string | null
  rightIcon?: ReactNode
  /** An explanation behind an icon at the end of the field, unless `rightIcon` is set. */
  errorTxt?: string
  /** Shown before the value, such as a country code. Both then run from left to right. */
  prefix?: string
  editable?: boolean
  /** False lets the label stand inside the field while it is empty and unfocused. */
  isFocus?: boolean
  onBlur?: () => void
  height?: number
  multiline?: boolean
}

const ARABIC = /[\u0600-\u06FF]/

/** A text field, or a button that opens a picker. The space below is reserved for its message. */
export function VQTextField({
  title = '',
  value,
  placeholder = '',
  onChange,
  onPress,
  error,
  description,
  errorTxt,
  rightIcon = errorTxt ? <ToolTip text={errorTxt} /> : undefined,
  prefix,
  editable = true,
  isFocus = true,
  onBlur,
  height,
  multiline,
  ...input
}: VQTextFieldProps) {
  const messageId = useId()
  const [isFocused, setFocused] = useState(false)
  const isOutlined = useLook() === 'outlined'
  const skin = isOutlined ? outlined : filled
  const isTyped = !onPress
  const label = title || placeholder
  const width = useScreenWidth()
  // Whole questions don't fit on the border.
  const hasLabelAbove = !isOutlined || title.length > width / (ARABIC.test(title) ? 8.4 : 9.5)
  const isUp = hasLabelAbove || !!value || isFocused || isFocus
  // Arabic letters are smaller than Latin ones of the same size.
  const fontSize = isOutlined ? (ARABIC.test(value || label) ? 18 : 16) : FILLED_SIZE
  const tone = (color: string) => (error && isOutlined ? AppColors.errorRed : color)
  const color = tone(editable ? AppColors.black : isOutlined ? ink.soft : ink.muted)
  const frame = [
    skin.frame,
    isTyped && !!height && { height },
    !editable && isOutlined && styles.locked,
    isFocused && styles.focused,
    !!error && styles.wrong,
  ]

  const described = { 'aria-describedby': messageId }
  const icon = !!rightIcon && <View style={skin.end}>{rightIcon}</View>
  const onLine = !hasLabelAbove && (!!title || !isTyped) && (
    <BorderLabel
      text={label}
      color={tone(ink.soft)}
      isUp={isUp}
      valueSize={fontSize}
      fieldHeight={LINE}
      isLocked={!editable}
    />
  )

  return (
    <View style={skin.field}>
      {hasLabelAbove && !!title && (
        <AppText color={editable ? ink.text : ink.muted} mb={isOutlined ? 6 : scale(12)}>
          {title}
        </AppText>
      )}
      {isTyped ? (
        <View style={[frame, !!prefix && styles.fromLeft]}>
          {!!prefix && (
            <AppText aria-hidden style={[styles.prefix, { fontSize }]}>
              {prefix}
            </AppText>
          )}
          <BaseInput
            {...input}
            {...({ ...described, 'aria-invalid': !!error } as object)}
            aria-label={label}
            accessibilityHint={description ?? undefined}
            value={value ?? ''}
            placeholder={placeholder}
            // The label is shown in place of the placeholder.
            {...(onLine && !isUp && { placeholderTextColor: 'transparent' })}
            editable={editable}
            multiline={multiline}
            onChangeText={onChange}
            onFocus={() => setFocused(true)}
            onBlur={() => {
              setFocused(false)
              onBlur?.()
            }}
            style={[
              styles.input,
              skin.text,
              multiline && styles.lines,
              !!prefix && styles.typedFromLeft,
              { fontSize, color },
            ]}
          />
          {icon}
          {onLine}
        </View>
      ) : (
        <Touchable
          {...described}
          ref={input.ref as FocusTarget}
          label={[label, value].filter(Boolean).join(', ')}
          disabled={!editable}
          onPress={() => {
            Keyboard.dismiss()
            onPress()
          }}
          style={frame}
        >
          <AppText
            numberOfLines={1}
            color={value ? color : tone(ink.muted)}
            style={[styles.value, skin.text, !!rightIcon && styles.besideIcon, { fontSize }]}
          >
            {value || (isUp ? placeholder : '')}
          </AppText>
          {icon}
          {onLine}
        </Touchable>
      )}
      <FieldMessage
        id={messageId}
        text={description ?? ''}
        isError={!!error}
        typed={isTyped ? (value ?? '') : undefined}
      />
    </View>
  )
}

const LINE = 56
// iOS browsers zoom into fields with a smaller font.
const FILLED_SIZE = Math.max(scale(14), Platform.OS === 'web' ? 16 : 0)

const styles = StyleSheet.create({
  locked: { backgroundColor: AppColors.fieldDisabledGray },
  focused: { borderColor: AppColors.outlineBlue },
  wrong: { borderColor: AppColors.errorRed },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0 },
  lines: { paddingTop: 15, textAlignVertical: 'top' },
  value: { flex: 1, lineHeight: 24 },
  besideIcon: { paddingEnd: 0 },
  fromLeft: { direction: 'ltr' },
  typedFromLeft: { textAlign: 'left' },
  prefix: { lineHeight: 24, marginHorizontal: space.m },
})

const row = { flexDirection: 'row', alignItems: 'center' } as const

const outlined = StyleSheet.create({
  field: { marginTop: 10 },
  frame: {
    ...row,
    height: LINE,
    borderWidth: 1.4,
    borderColor: AppColors.gray,
    backgroundColor: AppColors.white,
    ...smooth(10),
  },
  text: { paddingHorizontal: 20 },
  // As wide as an icon button, so that all icons of a form are aligned.
  end: { minWidth: 50, alignItems: 'center' },
})

const filled = StyleSheet.create({
  field: {},
  frame: {
    ...row,
    height: scale(52),
    borderWidth: 1.1,
    borderColor: ink.fill,
    backgroundColor: ink.fill,
    ...smooth(6),
  },
  text: { paddingHorizontal: scale(10) },
  end: { minWidth: 40, alignItems: 'center' },
})
