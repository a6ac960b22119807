import type { ComponentProps } from 'react'
import { Platform, StyleSheet, TextInput } from 'react-native'
import { isRTL } from '../../../i18n'
import { GetRegularFont } from '../../../utils/fonts'
import { AppColors } from '../../colors'
import { ink } from '../../theme'

export type BaseInputProps = ComponentProps<typeof TextInput>

/** An empty field has no text of its own for the browser to take the direction from. */
const directionOf = (value?: string) =>
  Platform.OS === 'web' && isRTL() && !value ? { dir: 'rtl' } : undefined

/** For iPhones the start of a field is on the left, whatever its direction. */
const fromStart = () =>
  ({ textAlign: Platform.OS !== 'ios' ? 'start' : isRTL() ? 'right' : 'left' }) as const

/** The one way a text is typed; the fields put their frames around it. */
export const BaseInput = ({ style, onPressIn, ...props }: BaseInputProps) => (
  <TextInput
    allowFontScaling={false}
    autoCapitalize="none"
    placeholderTextColor={ink.muted}
    {...directionOf(props.value)}
    {...props}
    {...(Platform.OS === 'web' ? { onClick: onPressIn } : { onPressIn })}
    style={[styles.input, fromStart(), { fontFamily: GetRegularFont() }, style]}
  />
)

const styles = StyleSheet.create({
  input: { padding: 0, color: AppColors.black },
})
