import { requireOptionalNativeModule } from 'expo'
import type { AppleWallet } from './types'

type CustomWallet = {
  loginD1Task(consumerId: string, accessToken: string, cardIds: string[]): Promise<unknown>
  getCardStatus(cardId: string): Promise<{ status: string }>
  addCardToWallet(
    accessToken: string | undefined,
    issuerId: string,
    cardId: string,
    consumerId: string,
    ...unused: ['', '']
  ): Promise<{ status: string }>
}

/** Our own native module, which only the iOS build contains. */
const wallet = requireOptionalNativeModule<CustomWallet>('CustomWallet')

const ISSUER = 'KNIN-BNAC7'

const statuses: Record<string, 'added' | 'missing'> = {
  digitized: 'added',
  notDigitized: 'missing',
  pendingIDVLocal: 'missing',
  pendingIDVRemote: 'missing',
}

export const appleWallet: AppleWallet = {
  isAvailable: !!wallet,
  async signIn(...holder) {
    await wallet?.loginD1Task(...holder)
  },
  async find(cardId) {
    const found = await wallet?.getCardStatus(cardId)
    return statuses[found?.status ?? ''] ?? 'impossible'
  },
  async add({ cardId, consumerId }, accessToken) {
    if (!wallet) throw new Error('This phone has no wallet')
    const added = await wallet.addCardToWallet(accessToken, ISSUER, cardId, consumerId, '', '')
    return added.status === 'cardAdded'
  },
}
