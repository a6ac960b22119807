import type { Navigate } from './types'

/** A real phone is steered by its holder alone. */
export const onNavigate = (_navigate: Navigate) => {}
