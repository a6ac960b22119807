import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { isMotionReduced } from '../../motion'

const TURN = 6000

const gradient = (colors: string[]) => ({ backgroundImage: `linear-gradient(115deg, ${colors})` })

/** An animated colour gradient. */
export function MovingGradient({ colors }: { colors: string[] }) {
  const [turned] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (isMotionReduced()) return
    const turn = (toValue: number) =>
      Animated.timing(turned, {
        toValue,
        duration: TURN,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: true,
        isInteraction: false,
      })
    const loop = Animated.loop(Animated.sequence([turn(1), turn(0)]))
    loop.start()
    return () => loop.stop()
  }, [turned])

  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.veil, gradient(colors)]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { opacity: turned }, gradient([...colors].reverse())]}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({ veil: { opacity: 0.5, pointerEvents: 'none' } })
