import * as StoreReview from 'expo-store-review'
import { device } from '../device'
import type { StoreRating } from './types'

export const storeRating: StoreRating = {
  async ask() {
    if (device.os !== 'android' || !(await StoreReview.isAvailableAsync())) return
    await StoreReview.requestReview()
  },
}
