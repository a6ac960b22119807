import AsyncStorage from '@react-native-async-storage/async-storage'
import type { PlainStore } from './types'

export const plainStore: PlainStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  delete: (key) => AsyncStorage.removeItem(key),
}
