import AsyncStorage from '@react-native-async-storage/async-storage'
import type { DurableStore } from './types'

export const durableStore: DurableStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
}
