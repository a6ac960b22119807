import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '../../colors'
import { radius } from '../../theme'
import { Pulsing } from '../motion/Pulsing'

/** A placeholder for loading content. `style` sets its size. */
export const Skeleton = ({ style, ...props }: ViewProps) => (
  <View {...props} aria-hidden style={[styles.place, style]}>
    <Pulsing style={styles.ground} />
  </View>
)

const styles = StyleSheet.create({
  place: { borderRadius: radius.card, overflow: 'hidden' },
  ground: { flex: 1, backgroundColor: AppColors.borderLightGray },
})
