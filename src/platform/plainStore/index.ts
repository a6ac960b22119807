import AsyncStorage from '@react-native-async-storage/async-storage'
import { keepUnsaved } from './keepUnsaved'

export const plainStore = keepUnsaved({
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  delete: (key) => AsyncStorage.removeItem(key),
})
