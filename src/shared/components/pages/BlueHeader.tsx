import { View } from 'react-native'
import { HeaderArt } from '../../../assets/svg/HeaderArt'

/** How much wider than high it is, on every screen. */
export const BLUE_HEADER_RATIO = 377 / 294

/** A blue ground at the very top of a screen, drawn before the title that stands on it. */
export const BlueHeader = () => (
  <View style={{ position: 'absolute', top: 0, width: '100%', aspectRatio: BLUE_HEADER_RATIO }}>
    <HeaderArt />
  </View>
)
