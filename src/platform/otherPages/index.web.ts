import type { OtherPages } from './types'

const channel = typeof document === 'undefined' ? undefined : new BroadcastChannel('signOut')

export const otherPages: OtherPages = {
  signOut: () => channel?.postMessage(null),
  onSignOut: (listener) => channel?.addEventListener('message', listener),
}
