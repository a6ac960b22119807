import { useRef, useState, useSyncExternalStore } from 'react'
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type KeyboardEvent,
  type ViewInstance,
  type ViewProps,
} from 'react-native'
import { listeners } from '../../../utils/listeners'

/**
 * A part of a screen that ends at the top of the keyboard. React Native's `KeyboardAvoidingView` misses a
 * keyboard that opens before the part is laid out, and one that was open before. Use it instead when it does both.
 */
export function AboveKeyboard({ style, ...view }: ViewProps) {
  const part = useRef<ViewInstance>(null)
  const [end, setEnd] = useState(0)
  const covered = end - useSyncExternalStore(moves.add, () => top)
  return (
    <View
      {...view}
      ref={part}
      onLayout={() => part.current?.measureInWindow((_x, y, _width, height) => setEnd(y + height))}
      style={[styles.fill, style, covered > 0 && { paddingBottom: covered }]}
    />
  )
}

/** The upper edge of the keyboard on the screen. */
let top = Keyboard.metrics()?.screenY ?? Infinity
const moves = listeners<void>()

function move(event: KeyboardEvent, to: number) {
  Keyboard.scheduleLayoutAnimation(event)
  top = to
  moves.tell()
}

// Android has no events before the keyboard moves.
const when = Platform.OS === 'ios' ? 'Will' : 'Did'
// With reduced motion, iPhones may give 0 for a keyboard that is hidden.
Keyboard.addListener(`keyboard${when}Show`, (event) =>
  move(event, event.endCoordinates.screenY || Infinity),
)
Keyboard.addListener(`keyboard${when}Hide`, (event) => move(event, Infinity))

export const useIsKeyboardOpen = () => useSyncExternalStore(moves.add, () => top < Infinity)

const styles = StyleSheet.create({ fill: { flex: 1 } })
