import { useLayoutEffect, useRef, useState } from 'react'
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type KeyboardEvent,
  type ViewInstance,
  type ViewProps,
} from 'react-native'

/**
 * A part of a screen that ends at the top of the keyboard. React Native's `KeyboardAvoidingView` misses a
 * keyboard that opens before the part is laid out, and one that was open before.
 */
export function AboveKeyboard({ style, ...view }: ViewProps) {
  const part = useRef<ViewInstance>(null)
  const [end, setEnd] = useState(0)
  const covered = end - useKeyboardTop()
  return (
    <View
      {...view}
      ref={part}
      onLayout={() => part.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height))}
      style={[styles.fill, style, covered > 0 && { paddingBottom: covered }]}
    />
  )
}

// Android has no events before the keyboard moves.
const [SHOW, HIDE] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/** The upper edge of the keyboard on the screen. */
function useKeyboardTop() {
  const [top, setTop] = useState(() => Keyboard.metrics()?.screenY ?? Infinity)
  useLayoutEffect(() => {
    const move = (event: KeyboardEvent, to: number) => {
      Keyboard.scheduleLayoutAnimation(event)
      setTop(to)
    }
    const listeners = [
      // With reduced motion, iPhones may give 0 for a keyboard that is hidden.
      Keyboard.addListener(SHOW, (event) => move(event, event.endCoordinates.screenY || Infinity)),
      Keyboard.addListener(HIDE, (event) => move(event, Infinity)),
    ]
    return () => listeners.forEach((listener) => listener.remove())
  }, [])
  return top
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
