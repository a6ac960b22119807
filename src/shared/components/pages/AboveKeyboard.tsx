import { useRef, useState, type ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type StyleProp,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode }

/**
 * A part of a screen that ends at the top of the keyboard. `KeyboardAvoidingView` only knows its position in
 * its parent. Without this view's position on the screen, the keyboard would cover its lower end.
 */
export function AboveKeyboard({ style, children }: Props) {
  const part = useRef<ViewInstance>(null)
  const [top, setTop] = useState(0)
  return (
    <View
      ref={part}
      onLayout={() => part.current?.measureInWindow((_x, y) => setTop(y))}
      style={[styles.fill, style]}
    >
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
