import type { CurrentScreen } from './currentScreen'
import type { Back } from './flow'
import { routeOptions, type Routes } from './routes'

/** What the phone's back button does on a screen, as set in its flow's `routes.ts`. */
export function backRule({ StackName, ScreenName }: CurrentScreen): Back {
  // The navigator isn't ready yet.
  if (!StackName) return 'disabled'
  const { back = 'goBack', backAt } = routeOptions[StackName as keyof Routes] ?? {}
  return (backAt as Partial<Record<string, Back>>)?.[ScreenName] ?? back
}
