import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application'
import { brand, deviceName, getPlatformFeaturesAsync, modelName, osVersion } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'
import type { Device } from './types'

const isAndroid = Platform.OS === 'android'
const model = modelName ?? 'Unknown'

export const device: Device = {
  os: isAndroid ? 'android' : 'ios',
  osName: isAndroid ? 'Android' : 'iOS',
  osVersion: osVersion ?? '',
  model,
  fullModel: isAndroid && brand ? `${brand.toUpperCase()} ${model}` : model,
  ownName: deviceName ?? model,
  appVersion: nativeApplicationVersion ?? '',
  isFromStore: true,
  buildNumber: nativeBuildVersion ?? '',
  id: async () => (isAndroid ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')),
  locale: () => getLocales()[0].languageTag,
  async hasGoogleServices() {
    if (!isAndroid) return false
    return (await getPlatformFeaturesAsync()).includes('com.google.android.feature.GOOGLE_BUILD')
  },
}
