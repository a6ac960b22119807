/**
 * React Native's `fetch` implements `no-store` by adding a query parameter, which the middleware and signed addresses
 * refuse, so phones send a header. Browsers would need a CORS permission for it.
 */
export const uncached = ({ headers, ...init }: RequestInit): RequestInit => ({
  ...init,
  headers: { ...headers, 'Cache-Control': 'no-store' } as HeadersInit,
})
