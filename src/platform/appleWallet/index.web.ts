import { device } from '../device'
import { steering } from '../steering'
import type { AppleWallet } from './types'

/** The wallet of a tester's phone. */
const wallet = () => (steering && (steering.wallet ??= { cards: [] })) ?? { cards: [] }

export const appleWallet: AppleWallet = {
  get isAvailable() {
    return device.os === 'ios'
  },
  signIn: async () => {},
  find: async (cardId) => (wallet().cards.includes(cardId) ? 'added' : 'missing'),
  async add({ cardId }) {
    const { cards, isLeft } = wallet()
    const isNew = !isLeft && !cards.includes(cardId)
    if (isNew) cards.push(cardId)
    return isNew
  },
}
