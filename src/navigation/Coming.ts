import { lazyScreen } from './lazyScreen'

/** Stands in for screens that are still to be built. */
export const Coming = lazyScreen(() => import('../screens/Coming'))
