import type { Network } from './types'

export const network: Network = {
  isConnected: async () => navigator.onLine,
  onChange(listener) {
    const tell = () => listener(navigator.onLine)
    addEventListener('online', tell)
    addEventListener('offline', tell)
    tell()
    return () => {
      removeEventListener('online', tell)
      removeEventListener('offline', tell)
    }
  },
}
