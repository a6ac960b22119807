import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Circle, Svg } from '../../../platform/svg'
import { Moving } from '../motion/Moving'

type Props = {
  /** The diameter of the ring. */
  width: number
  numberOfCircles: number
  /** How many dots are lit. */
  fill: number
}

const DOT = 10
const STEP = 50
const place = { position: 'absolute', top: -DOT / 2, left: -DOT / 2 } as const
const TURNED = { rotate: 16, scale: 1.04 }

const colorOf = (index: number) => (index < 13 ? '#4CC7FE' : index < 26 ? '#5D9EFF' : '#7183FF')

/** A ring of dots around a camera preview, positioned absolutely. The dots light up one by one. */
export function DashedCircle({ width, numberOfCircles, fill }: Props) {
  const lit = useFollowing(fill)
  const radius = width / 2
  const centre = radius + DOT / 2
  return (
    <View style={{ height: 0 }} pointerEvents="none">
      <Moving at={{}} from={TURNED} duration={600} style={place}>
        <Svg width={2 * centre} height={2 * centre} viewBox={`0 0 ${2 * centre} ${2 * centre}`}>
          {Array.from({ length: numberOfCircles }, (_, index) => {
            const angle = (index / numberOfCircles) * 2 * Math.PI
            return (
              <Circle
                key={index}
                cx={centre + radius * Math.sin(angle)}
                cy={centre - radius * Math.cos(angle)}
                r={DOT / 2}
                fill={index <= lit ? colorOf(index) : 'lightgray'}
              />
            )
          })}
        </Svg>
      </Moving>
    </View>
  )
}

function useFollowing(fill: number) {
  const [lit, setLit] = useState(0)
  useEffect(() => {
    if (lit === fill) return
    const timer = setTimeout(() => setLit(Math.min(lit + 1, fill)), STEP)
    return () => clearTimeout(timer)
  }, [lit, fill])
  return lit
}
