import { AccessibilityInfo } from 'react-native'
import type { Focus } from './types'

export const focus: Focus = {
  give(target) {
    // On a phone only text fields take the focus; readers are led to the others.
    if ('isFocused' in target) target.focus()
    else AccessibilityInfo.sendAccessibilityEvent(target as never, 'focus')
  },
}
