import { AccessibilityInfo } from 'react-native'
import type { Focus } from './types'

export const focus: Focus = {
  give(target) {
    // On a phone only text fields can be focused. For other elements the screen reader is moved to them.
    if ('isFocused' in target) target.focus()
    else AccessibilityInfo.sendAccessibilityEvent(target as never, 'focus')
  },
  opensKeyboard: () => true,
}
