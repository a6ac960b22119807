import { StyleSheet, View, type ViewProps } from 'react-native'
import { AppColors } from '../colors'
import { radius, smooth, space } from '../theme'

/** A white card in the page, with a hairline around it. */
export const Panel = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.panel, style]} />
)

const styles = StyleSheet.create({
  panel: {
    padding: space.l,
    borderWidth: 1,
    borderColor: AppColors.lightBlueBorder,
    backgroundColor: AppColors.white,
    ...smooth(radius.card),
  },
})
