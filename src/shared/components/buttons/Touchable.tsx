import type { ReactNode } from 'react'
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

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
  children?: ReactNode
}

// `hitSlop` has no effect in browsers. There, a style in the page's HTML enlarges small touch targets.
const target = Platform.OS === 'web' ? { dataSet: { target: '' } } : undefined

/** The base of everything that can be pressed: focusable, named for screen readers, with a pressed state. */
export function Touchable({
  label,
  isOn,
  role = 'button',
  style,
  pressedOpacity = 0.7,
  disabled,
  ...props
}: TouchableProps) {
  return (
    <Pressable
      aria-label={label}
      // React Native supports no `aria-pressed` on phones, so `aria-selected` replaces it there.
      {...{ [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: isOn }}
      aria-disabled={!!disabled}
      role={role}
      disabled={disabled}
      {...target}
      {...(props as PressableProps)}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    />
  )
}
