import { Platform } from 'react-native'

/**
 * Fetches a text, and rejects if it hasn't come within `time` milliseconds. Nothing is cached, since a cached reply would
 * outlive the session. React Native's `fetch` implements `no-store` by adding a query parameter, which the middleware
 * and signed addresses refuse: phones send a header instead. Browsers would need a CORS permission for that header.
 */
export async function fetchUncached(address: string, time: number, init: RequestInit = {}) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), time)
  const uncached: RequestInit =
    Platform.OS === 'web'
      ? { cache: 'no-store' }
      : { headers: { ...init.headers, 'Cache-Control': 'no-store' } as HeadersInit }
  try {
    const response = await fetch(address, { ...init, ...uncached, signal: controller.signal })
    return { response, text: await response.text() }
  } finally {
    clearTimeout(timer)
  }
}
