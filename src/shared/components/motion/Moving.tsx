import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing, type ViewProps } from 'react-native'
import { isMotionReduced } from '../../motion'
import type { MovingProps, Place, TurningProps } from './motionTypes'

const HOME = { opacity: 1, x: 0, y: 0, scale: 1, rotate: 0 }
const CHANNELS = Object.keys(HOME) as (keyof Place)[]

/** A view that animates to each new position. */
export function Moving({
  at,
  from = at,
  duration,
  delay = 0,
  onArrive,
  style,
  ...props
}: MovingProps) {
  const [values] = useState(() => {
    const start = { ...HOME, ...from }
    const value = (channel: keyof Place) => new Animated.Value(start[channel])
    return {
      opacity: value('opacity'),
      x: value('x'),
      y: value('y'),
      scale: value('scale'),
      rotate: value('rotate'),
    }
  })
  const { opacity, x, y, scale, rotate } = { ...HOME, ...at }
  const move = useEffectEvent((to: Required<Place>) => {
    const animation = Animated.parallel(
      CHANNELS.map((channel) =>
        Animated.timing(values[channel], {
          toValue: to[channel],
          duration: isMotionReduced() ? 0 : duration,
          delay,
          easing: Easing.out(Easing.cubic),
          useNativeDriver: true,
        }),
      ),
    )
    animation.start(({ finished }) => {
      if (finished) onArrive?.()
    })
    return () => animation.stop()
  })
  useEffect(() => move({ opacity, x, y, scale, rotate }), [opacity, x, y, scale, rotate])

  const turn = values.rotate.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] })
  return (
    <Animated.View
      {...props}
      style={[
        style,
        {
          opacity: values.opacity,
          transform: [
            { translateX: values.x },
            { translateY: values.y },
            { scale: values.scale },
            { rotate: turn },
          ],
        },
      ]}
    />
  )
}

/** A view that rotates continuously. */
export function Turning({ duration, style, ...props }: TurningProps) {
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    )
    animation.start()
    return () => animation.stop()
  }, [turn, duration])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return <Animated.View {...(props as ViewProps)} style={[style, { transform: [{ rotate }] }]} />
}
