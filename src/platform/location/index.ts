import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { inTime } from '../../utils/inTime'
import type { Location } from './types'

export const location: Location = {
  async current() {
    const { coords } = await inTime(15_000, getCurrentPositionAsync({ accuracy: Accuracy.High }))
    return { latitude: coords.latitude, longitude: coords.longitude }
  },
}
