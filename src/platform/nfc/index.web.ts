import { simulatedPhone } from '../simulatedPhone'
import type { Nfc } from './types'

const lastDigits = (card: string) => card.slice(-4)

/** Web pages can't pay contactless. Only the simulated phone can. */
export const nfc: Nfc = {
  get isOffered() {
    return !!simulatedPhone?.nfc
  },
  isSupported: async () => !!simulatedPhone?.nfc?.isSupported,
  isEnabled: async () => !!simulatedPhone?.nfc?.isEnabled,
  openSettings: () => void (simulatedPhone?.nfc && (simulatedPhone.nfc.isEnabled = true)),
  countCards: async () => simulatedPhone?.nfc?.cards.length ?? 0,
  isReady: async (card) => !!simulatedPhone?.nfc?.cards.includes(lastDigits(card)),
  isDefault: async (card) => simulatedPhone?.nfc?.defaultCard === lastDigits(card),
  clearDefault: async () => void delete simulatedPhone?.nfc?.defaultCard,
  async setDefault(card) {
    if (simulatedPhone?.nfc) simulatedPhone.nfc.defaultCard = lastDigits(card)
    return !!simulatedPhone?.nfc
  },
  list: async () => ({
    ready: simulatedPhone?.nfc?.cards ?? [],
    default: simulatedPhone?.nfc?.defaultCard ?? '',
  }),
  async add({ CardNumber }) {
    const { nfc } = simulatedPhone ?? {}
    if (!nfc || nfc.refusesCards) return false
    nfc.cards = [...nfc.cards, lastDigits(CardNumber)]
    return true
  },
  async remove(card) {
    const { nfc } = simulatedPhone ?? {}
    if (nfc) nfc.cards = nfc.cards.filter((one) => one !== lastDigits(card))
    return !!nfc
  },
  pay(card, onPaid) {
    const { nfc } = simulatedPhone ?? {}
    if (nfc) nfc.armed = lastDigits(card)
    // A test sets `phone.nfc.isPaid` when the terminal takes the payment.
    const watch = setInterval(() => {
      if (!nfc?.isPaid) return
      nfc.isPaid = false
      onPaid()
    }, 100)
    return {
      cancel: async () => void (nfc && delete nfc.armed),
      stopListening: () => clearInterval(watch),
    }
  },
}
