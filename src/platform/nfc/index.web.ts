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
  async setDefault(card) {
    if (steering?.nfc) steering.nfc.defaultCard = lastDigits(card)
    return !!steering?.nfc
  },
  list: async () => ({
    ready: steering?.nfc?.cards ?? [],
    default: steering?.nfc?.defaultCard ?? '',
  }),
  async add({ CardNumber }) {
    const { nfc } = steering ?? {}
    if (!nfc || nfc.refusesCards) return false
    nfc.cards = [...nfc.cards, lastDigits(CardNumber)]
    return true
  },
  async remove(card) {
    const { nfc } = steering ?? {}
    if (nfc) nfc.cards = nfc.cards.filter((one) => one !== lastDigits(card))
    return !!nfc
  },
  pay(card, onPaid) {
    const { nfc } = steering ?? {}
    if (nfc) nfc.armed = lastDigits(card)
    // A tester's till takes the money by setting `phone.nfc.isPaid`.
    const watch = setInterval(() => {
      if (!nfc?.isPaid) return
      nfc.isPaid = false
      onPaid()
    }, 100)
    return {
      cancel: async () => void (nfc && delete nfc.armed),
      forget: () => clearInterval(watch),
    }
  },
}
