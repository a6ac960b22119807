import { View } from 'react-native'
import { HeaderArt } from '../../../assets/svg/HeaderArt'

/** The ratio of width to height. */
export const BLUE_HEADER_RATIO = 377 / 294

/** A blue background at the top of a screen. Render it before the title on it. */
export const BlueHeader = () => (
  <View style={{ position: 'absolute', top: 0, width: '100%', aspectRatio: BLUE_HEADER_RATIO }}>
    <HeaderArt />
  </View>
)
