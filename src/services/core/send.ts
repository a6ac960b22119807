import { Platform } from 'react-native'
import { isChanging } from './once'

/**
 * Fetches without a cache. React Native's `fetch` implements `no-store` by adding a query parameter, which the
 * middleware and signed addresses refuse, so phones send a header. Browsers would need a CORS permission for it.
 */
export function send(address: string, { headers, ...init }: RequestInit) {
  const uncached: Record<string, string> = { ...Object(headers), 'Cache-Control': 'no-store' }
  // For the native client that `app.config.js` sets up. It doesn't pass the header on.
  if (init.body && isChanging() && Platform.OS === 'android') uncached['Send-Once'] = 'true'
  return fetch(address, { ...init, headers: uncached })
}
