import SplashScreen from '../screens/SplashScreen/SplashScreen'
import type { Flow, Screens } from './flow'
import * as flows from './flows'
import { lazyScreen } from './lazyScreen'
import type { Routes } from './routes'

type AnyFlow = Pick<Flow<Record<string, undefined>>, 'load' | 'routes'>

const screensOf = ({ load, routes }: AnyFlow) =>
  Object.keys(routes).map((name) => [
    name,
    lazyScreen(async () => ({ default: (await load()).default[name]! })),
  ])

const all = Object.values(flows) as AnyFlow[]

/** The screen of every root route. The splash screen is in the first file, the others load with their flow. */
export const screens = {
  SplashScreen,
  ...Object.fromEntries(all.flatMap(screensOf)),
} as Screens<Routes>

/** Loads the code of a screen that will probably be opened next. */
export const preload = (name: keyof Routes) => {
  const screen = screens[name]
  if ('preload' in screen) (screen as ReturnType<typeof lazyScreen>).preload()
}
