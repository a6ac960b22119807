import type { Navigate, Phone } from './types'

/** What a tester set; nothing in builds for the app stores, which leave the module out. */
export const steering: Phone | undefined =
  process.env.EXPO_PUBLIC_isPROD !== 'true' && typeof document !== 'undefined'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would always stay
      (require('./phone') as typeof import('./phone')).phone
    : undefined

/** Plays the camera for testers who say what it sees. */
export const playedCamera = () =>
  process.env.EXPO_PUBLIC_isPROD !== 'true' && steering?.capture
    ? import('./playedCamera')
    : undefined

/** Lets testers open any route. */
export function onNavigate(navigate: Navigate) {
  if (steering) steering.navigate = navigate
}
