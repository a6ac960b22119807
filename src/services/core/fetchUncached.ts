import { Platform } from 'react-native'

/**
 * Fetches without any cache, since cached replies would outlive the session. React Native's `fetch`
 * implements `no-store` by adding a query parameter, which the middleware and signed addresses
 * refuse: phones send a header instead. Browsers would need a CORS permission for that header.
 */
export const fetchUncached = (address: string, { headers, ...init }: RequestInit) =>
  fetch(
    address,
    Platform.OS === 'web'
      ? { ...init, headers, cache: 'no-store' }
      : { ...init, headers: { ...headers, 'Cache-Control': 'no-store' } as HeadersInit },
  )
