import type { Navigate } from './types'

/** Does nothing on a real phone: only tests in the browser open routes directly. */
export const onNavigate = (_navigate: Navigate) => {}
