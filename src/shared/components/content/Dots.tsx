import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'

type Props = { count: number; current: number; color?: string }

/** Which of several pages is in sight. */
export const Dots = ({ count, current, color = AppColors.white }: Props) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={[styles.dot, { backgroundColor: color }, index === current && styles.current]}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  // Pages run from left to right in both languages.
  row: { direction: 'ltr', flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, opacity: 0.5 },
  current: { width: 18, opacity: 1 },
})
