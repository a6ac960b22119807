import { device } from '../device'
import { simulatedPhone } from '../simulatedPhone'
import type { AppleWallet } from './types'

/** The wallet of the simulated phone. */
const wallet = () => (simulatedPhone && (simulatedPhone.wallet ??= { cards: [] })) ?? { cards: [] }

export const appleWallet: AppleWallet = {
  get isAvailable() {
    return device.os === 'ios'
  },
  signIn: async () => {},
  find: async (cardId) => (wallet().cards.includes(cardId) ? 'added' : 'missing'),
  async add({ cardId }) {
    const { cards, isCancelled } = wallet()
    const isNew = !isCancelled && !cards.includes(cardId)
    if (isNew) cards.push(cardId)
    return isNew
  },
}
