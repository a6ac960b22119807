import type { CurrentScreen } from './currentScreen'
import type { Back } from './flow'
import { routeOptions, type Routes } from './routes'

/** What the phone's back button does on a screen; `routes.ts` of its flow says so. */
export function backRule({ StackName, ScreenName }: CurrentScreen): Back {
  // Nothing is known of the screen before the navigator is ready.
  if (!StackName) return 'disabled'
  const { back = 'goBack', backAt } = routeOptions[StackName as keyof Routes] ?? {}
  return (backAt as Partial<Record<string, Back>>)?.[ScreenName] ?? back
}
