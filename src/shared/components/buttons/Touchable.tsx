import { useState, type ReactNode } from 'react'
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { doubleTaps } from '../../../platform/doubleTaps'
import type { Drawing } from '../content/Icon'

/** The element that a form focuses when a field is wrong. */
export type FocusTarget = (target: { focus: () => void } | null) => void

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: FocusTarget
  /** The name for screen readers; required if there is no text inside. */
  label?: string
  /** The pressed state of a toggle button for screen readers, such as a selectable day. */
  isOn?: boolean
  style?: StyleProp<ViewStyle>
  pressedOpacity?: number
  /** The icon, if the control has no text. Another icon means that it does something else. */
  icon?: Drawing
  children?: ReactNode
}

/** The base of everything that can be pressed: focusable, named for screen readers, with a pressed state. */
export function Touchable({
  label,
  isOn,
  role = 'button',
  style,
  pressedOpacity = 0.7,
  disabled,
  icon,
  ...props
}: TouchableProps) {
  const [since] = useState(() => performance.now())
  const look = [icon, isOn, props['aria-checked'], props['aria-selected'], props['aria-expanded']]
  return (
    <Pressable
      aria-label={label}
      // React Native supports no `aria-pressed` on phones, so `aria-selected` replaces it there.
      {...{ [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: isOn }}
      aria-disabled={!!disabled}
      role={role}
      disabled={disabled}
      {...doubleTaps.mark(since, look)}
      {...(props as PressableProps)}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  )
}
