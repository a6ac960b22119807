import { isChanging } from './once'

/** The HTTP status of servers that take no streams. */
const LENGTH_REQUIRED = 411

/** Browsers stream requests over HTTP/2 and newer, which they speak only over https. */
const mayStream = 'duplex' in Request.prototype && globalThis.location?.protocol === 'https:'

/**
 * Fetches without a cache. Chromium sends a request again by itself when its connection breaks before the answer, which
 * would pay twice. It can't repeat a stream, so changes are sent as streams, if the server takes them.
 */
export async function send(address: string, { body, ...init }: RequestInit) {
  const uncached: RequestInit = { ...init, cache: 'no-store' }
  if (body && isChanging() && mayStream) {
    let isBegun = false
    const stream = new ReadableStream<Uint8Array>(
      {
        pull(controller) {
          isBegun = true
          controller.enqueue(new TextEncoder().encode(body as string))
          controller.close()
        },
      },
      { highWaterMark: 0 },
    )
    const streamed = { ...uncached, body: stream, duplex: 'half' }
    try {
      const response = await fetch(address, streamed)
      if (response.status !== LENGTH_REQUIRED) return response
    } catch (error) {
      // Over HTTP/1.1 the browser fails before it reads the stream: nothing was sent.
      if (isBegun) throw error
    }
  }
  return fetch(address, { ...uncached, body })
}
