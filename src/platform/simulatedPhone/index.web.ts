import type { Navigate, Phone } from './types'

/**
 * The simulated phone that the browser client runs on, with the settings of the running test. Undefined in
 * production builds, which don't contain it.
 */
export const simulatedPhone: Phone | undefined =
  process.env.EXPO_PUBLIC_isPROD !== 'true' && typeof document !== 'undefined'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would stay in every build
      (require('./phone') as typeof import('./phone')).phone
    : undefined

/** Replaces the camera when the test has set what it sees. */
export const simulatedCamera = () =>
  process.env.EXPO_PUBLIC_isPROD !== 'true' && simulatedPhone?.capture
    ? import('./simulatedCamera')
    : undefined

/** Lets tests open any route. */
export function onNavigate(navigate: Navigate) {
  if (simulatedPhone) simulatedPhone.navigate = navigate
}
