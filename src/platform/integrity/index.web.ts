import { steering } from '../steering'
import type { Integrity } from './types'

/** A page can't look into the device, and the browser itself checks the server's certificate. */
export const integrity: Integrity = {
  check: async () => steering?.integrity ?? null,
  pinKeys: async () => {},
  onFalseKey: () => () => {},
}
