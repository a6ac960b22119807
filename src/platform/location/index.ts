import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { withTimeout } from '../../utils/withTimeout'
import type { Location } from './types'

export const location: Location = {
  async current() {
    const { coords } = await withTimeout(
      15_000,
      getCurrentPositionAsync({ accuracy: Accuracy.High }),
    )
    return { latitude: coords.latitude, longitude: coords.longitude }
  },
}
