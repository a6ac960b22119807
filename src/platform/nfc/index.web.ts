import { steering } from '../steering'
import type { Nfc } from './types'

/** No page can pay at a till; a tester's phone may. */
export const nfc: Nfc = {
  get isOffered() {
    return !!steering?.nfc
  },
  isSupported: async () => !!steering?.nfc?.isSupported,
  isEnabled: async () => !!steering?.nfc?.isEnabled,
  openSettings: () => void (steering?.nfc && (steering.nfc.isEnabled = true)),
  countCards: async () => steering?.nfc?.cards ?? 0,
}
