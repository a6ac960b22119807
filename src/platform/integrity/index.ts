import NetInfo from '@react-native-community/netinfo'
import { isRootedExperimentalAsync } from 'expo-device'
import {
  addSslPinningErrorListener,
  initializeSslPinning,
} from 'react-native-ssl-public-key-pinning'
import { settings } from '../../settings'
import type { Integrity } from './types'

const publicKeyHashes = settings.CERTIFICATE_PINS.split(/\s+/).filter(Boolean)

const hosts = [settings.API_URL, settings.APP_URL].flatMap(
  (address) => /^https:\/\/([^/:]+)/.exec(address)?.[1] ?? [],
)

let isKeyFalse = false
const listeners = new Set<() => void>()

function refuse() {
  isKeyFalse = true
  for (const listener of listeners) listener()
}

export const integrity: Integrity = {
  async check() {
    if (isKeyFalse) return 'pinning'
    // Emulators are rooted, and test builds must run on them.
    if (!settings.isPROD) return null
    if (await isRootedExperimentalAsync()) return 'rooted'
    return (await NetInfo.fetch()).type === 'vpn' ? 'vpn' : null
  },
  async pinKeys() {
    if (!publicKeyHashes.length) return
    addSslPinningErrorListener(refuse)
    const pins = Object.fromEntries(hosts.map((host) => [host, { publicKeyHashes }]))
    // Keys that can't be pinned must not leave the client open to any.
    await initializeSslPinning(pins).catch(refuse)
  },
  onFalseKey(listener) {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}
