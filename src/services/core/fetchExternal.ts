import { fetchUncached } from './fetchUncached'

/** The client's start does not wait longer for a reply, in milliseconds. */
const patience = 10_000

/** Asks a public service that knows nothing of the client. Rejects without a proper answer. */
export async function fetchExternal<Reply>(address: string): Promise<Reply> {
  const control = new AbortController()
  const timer = setTimeout(() => control.abort(), patience)
  try {
    const response = await fetchUncached(address, { signal: control.signal })
    if (!response.ok) throw new Error(`${address}: ${response.status}`)
    return await response.json()
  } finally {
    clearTimeout(timer)
  }
}
