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

const navigatorReady = async () => {
  while (!navigationRef.isReady()) await pause(300)
}

/** Resolves to the current screen. With `part`, resolves to whether the current screen's name contains it. */
export async function getCurrentScreen(): Promise<CurrentScreen>
export async function getCurrentScreen(part: string): Promise<boolean>
export async function getCurrentScreen(part = '') {
  await navigatorReady()
  const current = currentScreenOf(navigationRef.getRootState())
  return part ? isAt(current, part) : current
}
