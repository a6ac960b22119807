import { inTurn } from '../../utils/inTurn'
import type { OtherPages } from './types'

const channel = typeof document === 'undefined' ? undefined : new BroadcastChannel('holder')
// Pages over plain http have none; nor do they share a secure store.
const locks = typeof navigator === 'undefined' ? undefined : navigator.locks

export const otherPages: OtherPages = {
  tellHolder: (walletID) => channel?.postMessage(walletID),
  onHolder: (listener) => channel?.addEventListener('message', ({ data }) => listener(data)),
  inTurn: (name, work) => (locks ? locks.request(name, work) : inTurn(name, work)),
}
