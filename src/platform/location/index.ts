import { Accuracy, getCurrentPositionAsync } from 'expo-location'
import { within } from '../within'
import type { Location } from './types'

export const location: Location = {
  async current() {
    const { coords } = await within(15_000, getCurrentPositionAsync({ accuracy: Accuracy.High }))
    return { latitude: coords.latitude, longitude: coords.longitude }
  },
}
