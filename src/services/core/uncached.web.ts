import { settings } from '../../settings'

/**
 * For this many milliseconds after an answer its connection counts as alive. Later it may have died unnoticed, and a
 * request that finds out must be able to go out again.
 */
const ALIVE = 60_000
/** Until then the middleware takes streams. It does over HTTP/2 and newer. */
let streamsUntil = 0

// Browsers without this member can't stream a request's body.
if ('duplex' in Request.prototype)
  new PerformanceObserver((list) => {
    for (const { name, nextHopProtocol } of list.getEntries() as PerformanceResourceTiming[])
      if (nextHopProtocol && name.includes(settings.API_URL))
        streamsUntil = /^h[23]/.test(nextHopProtocol) ? Date.now() + ALIVE : 0
  }).observe({ type: 'resource', buffered: true })

/**
 * When a connection breaks before the answer, browsers send the request again by themselves, which would pay twice.
 * They can't repeat a stream.
 */
export const uncached = ({ body, ...init }: RequestInit): RequestInit => ({
  ...init,
  cache: 'no-store',
  ...(body && Date.now() < streamsUntil
    ? { body: new Blob([body as string]).stream(), duplex: 'half' }
    : { body }),
})
