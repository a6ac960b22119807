import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { ownColor } from '../../theme'

type Props = {
  count: number
  current: number
  color?: string
  /** Orders the dots in reading direction, for steps and cards. Full-width pages always run from left to right. */
  asRead?: boolean
}

/** Shows which of several pages is visible. */
export const Dots = ({ count, current, color = AppColors.white, asRead }: Props) => (
  <View aria-hidden style={[styles.row, !asRead && styles.fromLeft]}>
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={[styles.dot, { backgroundColor: color }, index === current && styles.current]}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  fromLeft: { direction: 'ltr' },
  dot: { width: 6, height: 6, borderRadius: 3, opacity: 0.5, ...ownColor },
  current: { width: 18, opacity: 1 },
})
