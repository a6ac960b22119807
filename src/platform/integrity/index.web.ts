import { simulatedPhone } from '../simulatedPhone'
import type { Integrity } from './types'

/** A page can't inspect the device, and can't pin keys: the browser checks the server's certificate. */
export const integrity: Integrity = {
  check: async () => simulatedPhone?.integrity ?? null,
  pinKeys: async () => {},
  onWrongKey: () => () => {},
}
