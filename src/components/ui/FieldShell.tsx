import { useId, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { FieldMessage } from '../../shared/components/fields/FieldMessage'
import { Touchable, type FocusTarget } from '../../shared/components/buttons/Touchable'
import { scale } from '../../shared/screen'
import { ink, smooth } from '../../shared/theme'
import { Text } from './Text'

type Props = {
  title?: string
  isGrey?: boolean
  isFocused?: boolean
  hasError?: boolean
  /** Shown in red under a field that has an error. */
  errorMessage?: string
  /** By which a control inside refers readers to the error. */
  messageId?: string
  /** Makes the field a button. */
  onPress?: () => void
  disabled?: boolean
  /** What a reader says of the button, after its title. */
  value?: string
  /** Of the button. */
  ref?: FocusTarget
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The field of the newer forms: a title, a filled box and a line for the error. */
export function FieldShell({
  title,
  isGrey,
  isFocused,
  hasError,
  errorMessage = t('General.Errors.WrongEntry'),
  messageId: givenId,
  onPress,
  disabled,
  value,
  ref,
  style,
  children,
}: Props) {
  const ownId = useId()
  const messageId = givenId ?? ownId
  const described = { 'aria-describedby': messageId }
  const box: StyleProp<ViewStyle> = [
    styles.box,
    isFocused && styles.focused,
    hasError && styles.wrong,
  ]
  return (
    <View style={[styles.block, style]}>
      {!!title && (
        <Text header grey={isGrey}>
          {title}
        </Text>
      )}
      {onPress ? (
        <Touchable
          {...described}
          ref={ref}
          label={[title, value].filter(Boolean).join(', ')}
          disabled={disabled}
          onPress={onPress}
          style={box}
        >
          {children}
        </Touchable>
      ) : (
        <View style={box}>{children}</View>
      )}
      <FieldMessage id={messageId} text={hasError ? errorMessage : ''} isError />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginTop: scale(10) },
  box: {
    height: scale(52),
    marginTop: scale(12),
    paddingHorizontal: scale(10),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1.1,
    borderColor: ink.fill,
    backgroundColor: ink.fill,
    ...smooth(6),
  },
  focused: { borderColor: AppColors.outlineBlue },
  wrong: { borderColor: AppColors.errorRed },
})
