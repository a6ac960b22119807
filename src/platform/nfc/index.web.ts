import { steering } from '../steering'
import type { Nfc } from './types'

const lastDigits = (card: string) => card.slice(-4)

/** No page can pay at a till; a tester's phone may. */
export const nfc: Nfc = {
  get isOffered() {
    return !!steering?.nfc
  },
  isSupported: async () => !!steering?.nfc?.isSupported,
  isEnabled: async () => !!steering?.nfc?.isEnabled,
  openSettings: () => void (steering?.nfc && (steering.nfc.isEnabled = true)),
  countCards: async () => steering?.nfc?.cards.length ?? 0,
  isReady: async (card) => !!steering?.nfc?.cards.includes(lastDigits(card)),
  isDefault: async (card) => steering?.nfc?.defaultCard === lastDigits(card),
  clearDefault: async () => void delete steering?.nfc?.defaultCard,
  async remove(card) {
    const { nfc } = steering ?? {}
    if (nfc) nfc.cards = nfc.cards.filter((one) => one !== lastDigits(card))
  },
}
