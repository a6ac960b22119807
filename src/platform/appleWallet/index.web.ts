import { device } from '../device'
import type { AppleWallet } from './types'

/** Takes whatever it is given, so that the way there can be tried. */
export const appleWallet: AppleWallet = {
  get isAvailable() {
    return device.os === 'ios'
  },
  signIn: async () => {},
}
