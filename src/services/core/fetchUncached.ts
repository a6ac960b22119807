import { Platform } from 'react-native'

/**
 * Asks without any cache, which would outlast the session. React Native's `fetch` understands
 * `no-store` in its own way: it adds a member to the address, which the middleware and signed
 * addresses refuse. So phones say it in a header, which browsers would need a permission for.
 */
export const fetchUncached = (address: string, { headers, ...init }: RequestInit) =>
  fetch(
    address,
    Platform.OS === 'web'
      ? { ...init, headers, cache: 'no-store' }
      : { ...init, headers: { ...headers, 'Cache-Control': 'no-store' } as HeadersInit },
  )
