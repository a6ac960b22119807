import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, Svg } from '../../../platform/svg'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'

const SECONDS = 120
// The animation lasts slightly longer, so that the ring still moves when the time is up.
const SECONDS_TO_CLOSE = 133
const LENGTH = 2 * Math.PI * 30

/** A ring that shows the remaining time for scanning a card. `onDone` is called after two minutes. */
export function CircleProgress({ onDone }: { onDone: () => void }) {
  const [left, setLeft] = useState(SECONDS)

  const finish = useEffectEvent(onDone)
  useEffect(() => {
    let seconds = SECONDS
    const timer = setInterval(() => {
      seconds -= 1
      setLeft(seconds)
      if (seconds > 0) return
      clearInterval(timer)
      finish()
    }, 1000)
    return () => clearInterval(timer)
  }, [])

  return (
    <View role="timer" style={styles.box}>
      <Svg width={80} height={80} viewBox="0 0 100 100">
        <Circle
          cx={50}
          cy={50}
          r={30}
          fill="rgba(255,255,255,0.2)"
          stroke="rgb(246, 79, 89)"
          strokeWidth={3}
          strokeLinecap="round"
          strokeDasharray={`${LENGTH} ${LENGTH}`}
          strokeDashoffset={LENGTH * (1 - (SECONDS - left) / SECONDS_TO_CLOSE)}
        />
      </Svg>
      <View style={[StyleSheet.absoluteFill, styles.number]}>
        <AppText bold size="small" color={AppColors.white}>
          {left}
        </AppText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // The drawing has an empty border. The negative margin gives that space to the texts around it.
  box: { width: 80, height: 80, margin: -12 },
  number: { alignItems: 'center', justifyContent: 'center' },
})
