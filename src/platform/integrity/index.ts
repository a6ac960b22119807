import NetInfo from '@react-native-community/netinfo'
import { isRootedExperimentalAsync } from 'expo-device'
import { settings } from '../../settings'
import type { Integrity } from './types'

export const integrity: Integrity = {
  async check() {
    // Emulators are rooted, and test builds must run on them.
    if (!settings.isPROD) return null
    if (await isRootedExperimentalAsync()) return 'rooted'
    return (await NetInfo.fetch()).type === 'vpn' ? 'vpn' : null
  },
}
