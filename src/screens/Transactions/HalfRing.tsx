import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Path, Svg } from '../../platform/svg'
import { Moving } from '../../shared/components/motion/Moving'
import { ink } from '../../shared/theme'

type Slice = { share: number; color: string }

/** Around each slice and bar, some of which are nearly white. */
export const EDGE = 'rgba(8, 30, 66, 0.45)'

const OUTER = 98
const INNER = 74
const CENTRE = { x: 100, y: 100 }
/** The gap between slices in degrees. It separates them for colour-blind people. */
const GAP = 1.4

const pointAt = (degrees: number, radius: number) => {
  const angle = (degrees * Math.PI) / 180
  const [x, y] = [CENTRE.x + radius * Math.cos(angle), CENTRE.y - radius * Math.sin(angle)]
  return `${x.toFixed(2)} ${y.toFixed(2)}`
}

/** The outline of the ring between two angles, from 0 at its right end to 180 at its left end. */
const arc = (from: number, to: number) =>
  [
    `M ${pointAt(from, OUTER)} A ${OUTER} ${OUTER} 0 0 0 ${pointAt(to, OUTER)}`,
    `L ${pointAt(to, INNER)} A ${INNER} ${INNER} 0 0 1 ${pointAt(from, INNER)} Z`,
  ].join(' ')

/** The paths of the slices, which start at the right end and fill the whole ring. */
function arcsOf(slices: Slice[]) {
  const total = slices.reduce((sum, { share }) => sum + share, 0)
  let from = 0
  return slices.flatMap(({ share, color }) => {
    const size = total && (share / total) * 180
    const start = from
    from += size
    // No gap at the two ends of the ring.
    const gap = Math.min(GAP, size / 2) / 2
    const path = arc(start && start + gap, from > 179.9 ? 180 : from - gap)
    return size > 0 ? [{ color, path }] : []
  })
}

/** A half ring chart with `children` in its centre. */
export const HalfRing = ({ slices, children }: { slices: Slice[]; children: ReactNode }) => (
  <View style={styles.ring}>
    <Svg width="100%" height="100%" viewBox="0 0 200 104">
      <Path d={arc(0, 180)} fill={ink.fill} />
    </Svg>
    {slices.length > 0 && (
      <Moving
        at={{}}
        from={{ opacity: 0, scale: 0.94 }}
        duration={400}
        style={StyleSheet.absoluteFill}
      >
        <Svg width="100%" height="100%" viewBox="0 0 200 104">
          {arcsOf(slices).map(({ path, color }) => (
            <Path key={path} d={path} fill={color} stroke={EDGE} strokeWidth={0.8} />
          ))}
        </Svg>
      </Moving>
    )}
    <View style={styles.middle}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  ring: { width: '100%', maxWidth: 340, aspectRatio: 200 / 104, alignSelf: 'center' },
  // The area inside the ring.
  middle: {
    position: 'absolute',
    bottom: 0,
    start: '19%',
    end: '19%',
    alignItems: 'center',
    gap: 2,
  },
})
