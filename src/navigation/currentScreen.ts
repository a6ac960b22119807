import { pause } from '../utils/pause'
import { navigationRef } from './navigationRef'

/** The current screen according to the root stack. Navigating inside a nested stack does not change it. */
export type CurrentScreen = {
  /** The root route. */
  StackName: string
  /** The nested screen that the route was opened with. */
  ScreenName: string
}

type State = { index: number; routes: { name: string; params?: object }[] }

export function currentScreenOf(state?: State): CurrentScreen {
  const route = state?.routes[state.index]
  if (!route) return { StackName: '', ScreenName: '' }
  const { screen = '' } = (route.params ?? {}) as { screen?: string }
  return { StackName: route.name, ScreenName: route.params ? screen : route.name }
}

export const isAt = ({ StackName, ScreenName }: CurrentScreen, part: string) =>
  [StackName, ScreenName].some((name) => name.toLowerCase().includes(part.toLowerCase()))

/** Resolves to the current screen once the navigator is ready. */
export async function getCurrentScreen() {
  while (!navigationRef.isReady()) await pause(300)
  return currentScreenOf(navigationRef.getRootState())
}
