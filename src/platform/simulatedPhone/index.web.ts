import type { Navigate, Phone } from './types'

/** What a tester set; nothing in builds for the app stores, which leave the module out. */
export const simulatedPhone: Phone | undefined =
  process.env.EXPO_PUBLIC_isPROD !== 'true' && typeof document !== 'undefined'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would always stay
      (require('./phone') as typeof import('./phone')).phone
    : undefined

/** Plays the camera for testers who say what it sees. */
export const simulatedCamera = () =>
  process.env.EXPO_PUBLIC_isPROD !== 'true' && simulatedPhone?.capture
    ? import('./simulatedCamera')
    : undefined

/** Lets testers open any route. */
export function onNavigate(navigate: Navigate) {
  if (simulatedPhone) simulatedPhone.navigate = navigate
}
