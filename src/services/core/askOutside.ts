/** The client's start does not wait longer for a reply, in milliseconds. */
const patience = 10_000

/** Asks a public service that knows nothing of the client. Rejects without a proper answer. */
export async function askOutside<Reply>(address: string): Promise<Reply> {
  const control = new AbortController()
  const timer = setTimeout(() => control.abort(), patience)
  try {
    const response = await fetch(address, { signal: control.signal, cache: 'no-store' })
    if (!response.ok) throw new Error(`${address}: ${response.status}`)
    return await response.json()
  } finally {
    clearTimeout(timer)
  }
}
