import type { ComponentProps } from 'react'
import { Platform, StyleSheet, TextInput } from 'react-native'
import { isRTL } from '../../../i18n'
import { focus } from '../../../platform/focus'
import { GetRegularFont } from '../../../utils/fonts'
import { withoutHiddenMarks } from '../../../utils/inputRules'
import { AppColors } from '../../colors'
import { ink } from '../../theme'

export type BaseInputProps = ComponentProps<typeof TextInput>

/** The browser derives the direction from the text, and an empty field has none. */
const directionOf = (value?: string) =>
  Platform.OS === 'web' && isRTL() && !value ? { dir: 'rtl' } : undefined

/** For phones "start" is the left in some fields, such as those for passwords, whatever their direction. */
const fromStart = () =>
  ({ textAlign: Platform.OS === 'web' ? 'start' : isRTL() ? 'right' : 'left' }) as const

/** The text input of all fields, without a frame. */
export const BaseInput = ({ style, onPressIn, onChangeText, ...props }: BaseInputProps) => (
  <TextInput
    allowFontScaling={false}
    autoCapitalize="none"
    // Names, aliases and codes are no words that the phone knows. Notes take several lines.
    autoCorrect={!!props.multiline}
    placeholderTextColor={ink.muted}
    // Enter hides the keyboard on the screen. With another keyboard the field keeps the focus for what follows.
    blurOnSubmit={!props.multiline && focus.opensKeyboard()}
    {...directionOf(props.value)}
    {...props}
    onChangeText={(text) => onChangeText?.(withoutHiddenMarks(text))}
    {...(Platform.OS === 'web' ? { onClick: onPressIn } : { onPressIn })}
    style={[styles.input, fromStart(), { fontFamily: GetRegularFont() }, style]}
  />
)

const styles = StyleSheet.create({
  input: {
    padding: 0,
    color: AppColors.black,
    // Ends a placeholder that is too long with dots, as phones do.
    ...(Platform.OS === 'web' && { textOverflow: 'ellipsis' }),
  },
})
