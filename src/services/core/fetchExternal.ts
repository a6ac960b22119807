import { fetchUncached } from './fetchUncached'

/** Request timeout in milliseconds. It is short, since the client's start waits for some of these requests. */
const TIMEOUT = 10_000

/**
 * Fetches JSON from a service that is not part of the middleware. Rejects on a timeout and on an
 * HTTP error.
 */
export async function fetchExternal<Reply>(address: string): Promise<Reply> {
  const { response, text } = await fetchUncached(address, TIMEOUT)
  if (!response.ok) throw new Error(`${address}: ${response.status}`)
  return JSON.parse(text)
}
