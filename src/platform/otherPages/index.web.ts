import type { OtherPages } from './types'

const channel = typeof document === 'undefined' ? undefined : new BroadcastChannel('holder')

export const otherPages: OtherPages = {
  tellHolder: (walletID) => channel?.postMessage(walletID),
  onHolder: (listener) => channel?.addEventListener('message', ({ data }) => listener(data)),
}
