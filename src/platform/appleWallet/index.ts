import { requireOptionalNativeModule } from 'expo'
import type { AppleWallet } from './types'

type CustomWallet = {
  loginD1Task(consumerId: string, accessToken: string, cardIds: string[]): Promise<unknown>
}

/** Our own part of the iOS client; no other build has it. */
const wallet = requireOptionalNativeModule<CustomWallet>('CustomWallet')

export const appleWallet: AppleWallet = {
  isAvailable: !!wallet,
  async signIn(...holder) {
    await wallet?.loginD1Task(...holder)
  },
}
