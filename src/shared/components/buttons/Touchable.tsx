import type { ReactNode } from 'react'
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

/** Where a form leads to when a field is wrong. */
export type FocusTarget = (target: { focus: () => void } | null) => void

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  ref?: FocusTarget
  /** What a screen reader says; needed where there is no text inside. */
  label?: string
  /** What a screen reader says of a button that stays on or off, such as a day that can be chosen. */
  isOn?: boolean
  style?: StyleProp<ViewStyle>
  pressedOpacity?: number
  children?: ReactNode
}

// The browser knows no `hitSlop`: the page's own style makes small targets larger than they are drawn.
const target = Platform.OS === 'web' ? { dataSet: { target: '' } } : undefined

/** Whatever answers a tap: a button for readers and keyboards, and it shows that it is pressed. */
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
      // Phones have no pressed state.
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
