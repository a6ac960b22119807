import { Animated } from 'react-native'
import { ScrollView } from './ScrollView'

/** A `ScrollView` whose offset can drive animations. For phones only. */
export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView)
