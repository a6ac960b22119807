import { CommonActions, createNavigationContainerRef } from '@react-navigation/core'
import type { OpenRoutes, Routes } from './routes'

/** The way to the screens for code outside of them. It works from the first screen on. */
export const navigationRef = createNavigationContainerRef<OpenRoutes>()

type Parameters_<Name extends keyof OpenRoutes> = undefined extends OpenRoutes[Name]
  ? [params?: OpenRoutes[Name]]
  : [params: OpenRoutes[Name]]

/** Opens a screen, or goes back to it when it is open below. */
export function navigate<Name extends keyof OpenRoutes>(
  name: Name,
  ...[params]: Parameters_<Name>
) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params))
}

/** Opens a screen with nothing behind it to go back to. */
export function resetTo<Name extends keyof Routes>(name: Name, params?: Routes[Name]) {
  if (navigationRef.isReady())
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }))
}
