import { simulatedPhone } from '../simulatedPhone'
import type { Integrity } from './types'

/** A page can't look into the device, and the browser itself checks the server's certificate. */
export const integrity: Integrity = {
  check: async () => simulatedPhone?.integrity ?? null,
  pinKeys: async () => {},
  onWrongKey: () => () => {},
}
