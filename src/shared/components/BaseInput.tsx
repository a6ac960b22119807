/*
 * A bare text input whose defaults can be overridden by the caller's props, and whose styles by
 * the caller's `style`, since both come later. On the web `onPressIn` is attached as `onClick`
 * instead.
 */
import type { ComponentProps } from 'react'
import { Platform, StyleSheet, TextInput } from 'react-native'
import { GetRegularFont } from '../../utils/fonts'
import { AppColors } from '../colors'
import { ink } from '../theme'

export type BaseInputProps = ComponentProps<typeof TextInput>

/** The one way a text is typed; the fields put their frames around it. */
export const BaseInput = ({ style, onPressIn, ...props }: BaseInputProps) => (
  <TextInput
    allowFontScaling={false}
    autoCapitalize="none"
    placeholderTextColor={ink.muted}
    {...props}
    {...(Platform.OS === 'web' ? { onClick: onPressIn } : { onPressIn })}
    style={[styles.input, { fontFamily: GetRegularFont() }, style]}
  />
)

const styles = StyleSheet.create({
  input: { padding: 0, textAlign: 'start', color: AppColors.black },
})
