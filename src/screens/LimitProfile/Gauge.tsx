import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Circle, G, Line, Path, Svg } from '../../platform/svg'
import { AppColors } from '../../shared/colors'
import { Moving } from '../../shared/components/motion/Moving'
import { ScreenWidth } from '../../shared/screen'
import { ink, space } from '../../shared/theme'

/** Number of segments of each colour, from the full end to the empty one. */
const GROUPS = [5, 6, 4, 5, 5, 5, 4, 6, 5, 6]
const ENDS = [
  [0x4b, 0x57, 0xdf],
  [0x3f, 0xdb, 0xd8],
] as const
const shade = (part: number) =>
  `rgb(${ENDS[0].map((from, channel) => Math.round(from + (ENDS[1][channel]! - from) * part)).join()})`
const colors = GROUPS.flatMap((count, group) =>
  Array.from({ length: count }, () => shade(group / (GROUPS.length - 1))),
)
/** `angle` is measured clockwise from the top. */
const segments = colors.map((color, index) => ({
  color,
  angle: 80 - (160 * (index + 0.5)) / colors.length,
}))

const WIDTH = 300
const HEIGHT = 156
/** Centre of the needle's rotation. */
const CENTRE = 150
/** Shrinks the gauge to the width of the panel on small phones. */
const SCALE = Math.min(1, (ScreenWidth - 4 * space.xl) / WIDTH)

/** Gauge for the part of the monthly amount that is spent. At first the needle sweeps over the whole arc. */
export function Gauge({ percentage }: { percentage: number }) {
  const [hasSwept, setSwept] = useState(false)
  return (
    <View style={styles.gauge} aria-hidden>
      <Svg width={WIDTH * SCALE} height={HEIGHT * SCALE} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
        {segments.map(({ angle, color }) => (
          <G key={angle} transform={`rotate(${angle} ${CENTRE} ${CENTRE})`}>
            <Line
              x1={CENTRE}
              x2={CENTRE}
              y1={8}
              y2={28}
              stroke={color}
              strokeWidth={5}
              strokeLinecap="round"
            />
          </G>
        ))}
      </Svg>
      <Moving
        at={{ rotate: hasSwept ? percentage * 1.8 - 90 : 90 }}
        from={{ rotate: -90 }}
        duration={hasSwept ? 500 : 1500}
        onArrive={() => setSwept(true)}
        style={styles.needle}
      >
        <Svg width={24 * SCALE} height={240 * SCALE} viewBox="0 0 24 240">
          <Path d="M12 12 L17 120 H7 Z" fill={ink.strong} />
          <Circle cx={12} cy={120} r={10} fill={ink.strong} />
          <Circle cx={12} cy={120} r={4} fill={AppColors.white} />
        </Svg>
      </Moving>
    </View>
  )
}

const styles = StyleSheet.create({
  // The gauge isn't mirrored in Arabic.
  gauge: {
    width: WIDTH * SCALE,
    height: HEIGHT * SCALE + 8,
    alignSelf: 'center',
    overflow: 'hidden',
  },
  needle: { position: 'absolute', top: (CENTRE - 120) * SCALE, start: (CENTRE - 12) * SCALE },
})
