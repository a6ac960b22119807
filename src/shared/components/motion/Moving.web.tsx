import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { isMotionReduced } from '../../motion'
import type { MovingProps, Place, TurningProps } from './motionTypes'

const styleOf = ({ opacity = 1, x = 0, y = 0, scale = 1, rotate = 0 }: Place): ViewStyle => ({
  opacity,
  transform: [{ translateX: x }, { translateY: y }, { scale }, { rotate: `${rotate}deg` }],
})

/** A view that animates to each new position, by CSS: `Animated` would add 40 KB. */
export function Moving({ at, from, duration, delay = 0, onArrive, style, ...props }: MovingProps) {
  const ref = useRef<HTMLElement>(null)
  const [hasStarted, setStarted] = useState(!from)
  useLayoutEffect(() => {
    // Reading the layout makes the browser apply the start position before the transition.
    ref.current?.getBoundingClientRect()
    setStarted(true)
  }, [])

  const time = isMotionReduced() ? 0 : duration
  const travel = useEffectEvent(() => setTimeout(() => onArrive?.(), time + delay))
  const place = JSON.stringify(at)
  useEffect(() => {
    const timer = travel()
    return () => clearTimeout(timer)
  }, [place])

  const transition = {
    transitionProperty: 'opacity, transform',
    transitionDuration: `${time}ms`,
    transitionDelay: `${delay}ms`,
    transitionTimingFunction: 'cubic-bezier(0.22, 0.8, 0.3, 1)',
  }
  return (
    <View
      {...props}
      ref={ref as never}
      style={[style, styleOf(hasStarted || !from ? at : from), transition as ViewStyle]}
    />
  )
}

/** A view that rotates continuously. */
export const Turning = ({ duration, style, ...props }: TurningProps) => (
  <View
    {...props}
    style={[style, turning as ViewStyle, { animationDuration: `${duration}ms` } as ViewStyle]}
  />
)

const { turning } = StyleSheet.create({
  turning: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
})
