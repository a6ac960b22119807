import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode }

/** A part of a screen that ends at the top of the keyboard. The browser shortens the page itself. */
export const AboveKeyboard = ({ style, children }: Props) => (
  <View style={[{ flex: 1 }, style]}>{children}</View>
)
