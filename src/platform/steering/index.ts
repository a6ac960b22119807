import type { Navigate } from './types'

/** Lets the tests open any route of a played phone; builds for the app stores have no such way. */
export function onNavigate(navigate: Navigate) {
  if (process.env.EXPO_PUBLIC_isPROD !== 'true') Object.assign(globalThis, { phone: { navigate } })
}
