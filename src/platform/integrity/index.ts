import { Platform } from 'react-native'
import {
  addSslPinningErrorListener,
  initializeSslPinning,
} from 'react-native-ssl-public-key-pinning'
import { isVpnActive } from 'react-native-vpn-detector'
import { settings } from '../../settings'
import { listeners } from '../../utils/listeners'
import type { Integrity } from './types'

const publicKeyHashes = settings.CERTIFICATE_PINS.split(/\s+/).filter(Boolean)

const hosts = [settings.API_URL, settings.APP_URL].flatMap(
  (address) => /^https:\/\/([^/:]+)/.exec(address)?.[1] ?? [],
)

let hasWrongKey = false
const wrongKeys = listeners<void>()

function reportWrongKey() {
  hasWrongKey = true
  wrongKeys.tell()
}

/** The checks for test keys and "dangerous apps" are left out: they also match phones without root. */
const signsOfRoot = [
  'checkForDangerousProps',
  'checkForMagiskBinary',
  'checkForRootNative',
  'checkForRWPaths',
  'checkForSuBinary',
  'checkSuExists',
  'detectRootManagementApps',
] as const

async function isRooted() {
  // Imported here, since the package runs all its checks while it loads. Don't update it to version 3.0.0, whose
  // checks always throw on Android.
  const { default: found } = await import('jail-monkey')
  if (Platform.OS === 'ios') return found.isJailBroken()
  const { jailMonkey, rootBeer } = found.androidRootedDetectionMethods!
  return jailMonkey || signsOfRoot.some((sign) => rootBeer[sign])
}

export const integrity: Integrity = {
  async check() {
    if (hasWrongKey) return 'pinning'
    // Emulators are rooted, and test builds must run on them.
    if (!settings.isPROD) return null
    if (await isRooted()) return 'rooted'
    return isVpnActive() ? 'vpn' : null
  },
  async pinKeys() {
    if (!publicKeyHashes.length) return
    addSslPinningErrorListener(reportWrongKey)
    const pins = Object.fromEntries(hosts.map((host) => [host, { publicKeyHashes }]))
    // If pinning fails, any server key would be accepted: treat that like a wrong key.
    await initializeSslPinning(pins).catch(reportWrongKey)
  },
  onWrongKey: wrongKeys.add,
}
