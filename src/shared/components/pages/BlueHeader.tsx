import { View } from 'react-native'
import { HeaderArt } from '../../../assets/svg/HeaderArt'

/** A blue ground at the very top of a screen, drawn before the title that stands on it. */
export const BlueHeader = () => (
  <View style={{ position: 'absolute', top: 0, width: '100%', aspectRatio: 377 / 294 }}>
    <HeaderArt />
  </View>
)
