import { useId, useState, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { AppColors } from '../../shared/colors'
import { BaseInput, type BaseInputProps } from '../../shared/components/fields/BaseInput'
import { scale } from '../../shared/screen'
import { ink } from '../../shared/theme'
import { useSideSpace } from './FieldColumn'
import { FieldShell } from './FieldShell'

type Props = Pick<BaseInputProps, 'ref' | 'onSubmitEditing' | 'blurOnSubmit'> & {
  title?: string
  placeholder?: string
  onTextChange?: (text: string) => void
  /** In place of `onTextChange` and `inputTextProps.value`, as forms call them. */
  onChange?: (text: string) => void
  value?: string
  maxLength?: number
  /** `value` above all: the field keeps no text of its own. */
  inputTextProps?: Omit<BaseInputProps, 'onChangeText'>
  /** "left" is where a line begins: the right-hand side in Arabic. */
  textAlign?: 'left' | 'right' | 'center'
  left?: ReactNode
  right?: ReactNode
  hasError?: boolean
  errorMsg?: string
  /** In place of both: what is wrong. */
  error?: string
  /** Grey, on the screens of the KYC update. */
  readonly?: boolean
  Screens?: string
  /** The text was filled in for the holder. */
  hasDefault?: boolean
}

// iPhones zoom into a page's fields with smaller letters.
const FONT_SIZE = Math.max(scale(14), Platform.OS === 'web' ? 16 : 0)

const ALIGN = { left: 'start', right: 'end', center: 'center' } as const

export function InputText({
  title,
  placeholder = '',
  onChange,
  onTextChange = onChange,
  value,
  maxLength,
  inputTextProps,
  textAlign = 'left',
  left,
  right,
  error,
  hasError = !!error,
  errorMsg = error || undefined,
  readonly,
  Screens,
  hasDefault,
  ref,
  onSubmitEditing,
  blurOnSubmit,
}: Props) {
  const paddingHorizontal = useSideSpace(scale(20))
  const messageId = useId()
  const [isFocused, setFocused] = useState(false)
  const isGrey = Screens === 'UpdateKYC' && readonly
  return (
    <FieldShell
      title={title}
      isGrey={isGrey}
      isFocused={isFocused}
      hasError={hasError}
      errorMessage={errorMsg}
      messageId={messageId}
      style={{ paddingHorizontal }}
    >
      {left}
      <BaseInput
        aria-label={title || placeholder}
        {...({ 'aria-describedby': messageId, 'aria-invalid': !!hasError } as object)}
        accessibilityHint={hasError ? errorMsg : undefined}
        maxLength={maxLength}
        placeholder={placeholder}
        {...{ ref, value, onSubmitEditing, blurOnSubmit }}
        {...inputTextProps}
        onChangeText={onTextChange}
        onFocus={(event) => {
          setFocused(true)
          inputTextProps?.onFocus?.(event)
        }}
        onBlur={(event) => {
          setFocused(false)
          inputTextProps?.onBlur?.(event)
        }}
        style={[
          {
            flex: 1,
            minWidth: 0,
            alignSelf: 'stretch',
            fontSize: FONT_SIZE,
            textAlign: ALIGN[textAlign],
            color: isGrey || hasDefault ? ink.muted : AppColors.black,
          },
          inputTextProps?.style,
        ]}
      />
      {right}
    </FieldShell>
  )
}
