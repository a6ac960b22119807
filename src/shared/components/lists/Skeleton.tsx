import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '../../colors'
import { radius } from '../../theme'
import { Pulsing } from '../motion/Pulsing'

/** Keeps the place of what is still on its way. Its size comes by `style`. */
export const Skeleton = ({ style, ...props }: ViewProps) => (
  <View {...props} aria-hidden style={[styles.place, style]}>
    <Pulsing style={styles.ground} />
  </View>
)

const styles = StyleSheet.create({
  place: { borderRadius: radius.card, overflow: 'hidden' },
  ground: { flex: 1, backgroundColor: AppColors.borderLightGray },
})
