import type { OtherPages } from './types'

const channel = typeof document === 'undefined' ? undefined : new BroadcastChannel('holder')

export const otherPages: OtherPages = {
  tellHolder: (walletID) => channel?.postMessage(walletID),
  onHolder: (listener) => channel?.addEventListener('message', ({ data }) => listener(data)),
  // Pages over plain http have no locks; nor do they share a secure store.
  inTurn: async (name, work) => (navigator.locks ? navigator.locks.request(name, work) : work()),
}
