import { useEffect, useRef, useState } from 'react'
import { PanResponder, Platform, StyleSheet, View } from 'react-native'
import { isRTL } from '../../../i18n'
import { AppColors } from '../../colors'
import { draggedSideways, ownColor } from '../../theme'

type Props = {
  /** The slider's name for screen readers. */
  label: string
  value: number
  minimumValue?: number
  maximumValue: number
  /** The step between values, counted from the minimum. */
  step?: number
  disabled?: boolean
  /** The value's text for screen readers, such as the amount with its currency. */
  valueText?: string
  color?: string
  /** Called with each new value while the thumb moves. */
  onValueChange?: (value: number) => void
  /** Called with the value when the thumb is released. */
  onSlidingComplete?: (value: number) => void
  /** Called when scrolling interrupts the gesture: restore the previous value. */
  onCancel?: () => void
}

const THUMB = 26

/** A slider, moved by dragging its thumb or with the arrow keys. */
export function Slider(props: Props) {
  const { label, value, minimumValue: least = 0, maximumValue: most, step = 0 } = props
  const { disabled, valueText, color = AppColors.outlineBlue } = props
  const [width, setWidth] = useState(0)
  const place = most > least ? Math.min(1, Math.max(0, (value - least) / (most - least))) : 0

  const snap = (wanted: number) => {
    const stepped = step > 0 ? least + Math.round((wanted - least) / step) * step : wanted
    return Math.min(most, Math.max(least, stepped))
  }
  const current = useRef(value)
  const moveTo = (wanted: number) => {
    const next = snap(wanted)
    if (next !== current.current) props.onValueChange?.(next)
    current.current = next
  }
  const end = () => props.onSlidingComplete?.(current.current)
  const nudge = (by: number) => {
    if (disabled) return
    moveTo(current.current + by * (step || (most - least) / 100))
    end()
  }
  const pull = (way: number, from: number) =>
    moveTo(from + ((isRTL() ? -way : way) * (most - least)) / (width || 1))

  // The responder is created once, so it reads the current props from a ref.
  const now = useRef({ disabled, pull, end, cancel: props.onCancel })
  useEffect(() => {
    current.current = value
    now.current = { disabled, pull, end, cancel: props.onCancel }
  })
  const [{ panHandlers }] = useState(() => {
    let from = 0
    return PanResponder.create({
      // A vertical gesture that starts on the thumb scrolls the page.
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        !now.current.disabled && Math.abs(dx) > Math.max(3, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => void (from = current.current),
      onPanResponderMove: (_, { dx }) => now.current.pull(dx, from),
      onPanResponderRelease: () => now.current.end(),
      onPanResponderTerminate: () => now.current.cancel?.(),
    })
  })

  const tone = disabled ? AppColors.gray : color
  return (
    <View
      {...panHandlers}
      {...((Platform.OS === 'web' && {
        onKeyDown: (event: KeyboardEvent) => {
          const by = keys[event.key]
          if (!by) return
          event.preventDefault()
          nudge(/Left|Right/.test(event.key) && isRTL() ? -by : by)
        },
      }) as object)}
      role="slider"
      aria-label={label}
      aria-valuemin={least}
      aria-valuemax={most}
      aria-valuenow={value}
      aria-valuetext={valueText}
      aria-disabled={disabled}
      accessible
      tabIndex={disabled ? -1 : 0}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        nudge(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - THUMB)}
      style={styles.slider}
    >
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${place * 100}%`, backgroundColor: tone }]} />
      </View>
      <View style={[styles.thumb, { start: place * width, backgroundColor: tone }]} />
    </View>
  )
}

const keys: Record<string, number> = {
  ArrowUp: 1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowLeft: -1,
  PageUp: 10,
  PageDown: -10,
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', ...draggedSideways, ...ownColor },
  track: {
    height: 5,
    borderRadius: 3,
    marginHorizontal: THUMB / 2,
    overflow: 'hidden',
    backgroundColor: AppColors.borderGray,
  },
  filled: { height: 5 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 4,
    borderColor: AppColors.white,
    boxShadow: '0px 1px 5px rgba(8, 30, 66, 0.35)',
  },
})
