import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import { AppText } from './AppText'

/** For states that need the holder's attention. */
export const urgent = '#DB0D89'

/** A short status at the end of a row. */
export const Badge = ({ fill, children }: { fill: string; children: string }) => (
  <View style={[styles.badge, { backgroundColor: fill }]}>
    <AppText bold size="small" textAlign="center" color={AppColors.white}>
      {children}
    </AppText>
  </View>
)

const styles = StyleSheet.create({
  badge: { borderRadius: 10, paddingHorizontal: space.s, paddingVertical: 2 },
})
