import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../../shared/colors'
import { ScreenWidth } from '../../../shared/screen'
import { CardPicture } from './CardPicture'

/** Decoration with two cards, as wide as the page. */
export const StatusHeader = () => (
  <View aria-hidden style={styles.ground}>
    <View style={[styles.circle, styles.large]} />
    <View style={[styles.circle, styles.small]} />
    <View style={[styles.card, styles.behind]}>
      <CardPicture art="platinum" width={ScreenWidth * 0.56} />
    </View>
    <View style={[styles.card, styles.front]}>
      <CardPicture art="standard" width={ScreenWidth * 0.56} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  ground: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: AppColors.outlineBlue,
  },
  circle: { position: 'absolute', backgroundColor: AppColors.appBlue, opacity: 0.3 },
  large: { width: 360, height: 360, borderRadius: 180, bottom: -120, end: -120 },
  small: { width: 220, height: 220, borderRadius: 110, top: -60, start: -60 },
  card: {
    position: 'absolute',
    borderRadius: 14,
    boxShadow: '0px 12px 32px rgba(8, 30, 66, 0.35)',
  },
  behind: { transform: [{ rotate: '-14deg' }, { translateY: -44 }] },
  front: { transform: [{ rotate: '8deg' }, { translateY: 26 }] },
})
