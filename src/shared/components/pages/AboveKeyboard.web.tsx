import { View, type ViewProps } from 'react-native'

/** A part of a screen that ends at the top of the keyboard. The browser shortens the page itself. */
export const AboveKeyboard = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[{ flex: 1 }, style]} />
)

/** Always false, since browsers don't tell. */
export const useIsKeyboardOpen = () => false
