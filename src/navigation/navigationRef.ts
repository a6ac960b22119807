import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/core'
import type { OpenRoutes, Routes } from './routes'

/** Navigates from code outside of components. Ready once the first screen is mounted. */
export const navigationRef = createNavigationContainerRef<OpenRoutes>()

type ParamsFor<Name extends keyof OpenRoutes> = undefined extends OpenRoutes[Name]
  ? [params?: OpenRoutes[Name]]
  : [params: OpenRoutes[Name]]

/** Opens a screen, or goes back to it if it is already in the stack. */
export function navigate<Name extends keyof OpenRoutes>(name: Name, ...[params]: ParamsFor<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params))
}

/** Opens a screen on top, also if it is in the stack already, so that Back returns to the current page. */
export function push<Name extends keyof OpenRoutes>(name: Name, ...[params]: ParamsFor<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params))
}

/** Opens a screen and closes all others. */
export function resetTo<Name extends keyof Routes>(name: Name, params?: Routes[Name]) {
  if (navigationRef.isReady())
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
