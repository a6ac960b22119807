import type { AppState } from '../platform/app/types'
import { isAt, type CurrentScreen } from './currentScreen'

type Absence = {
  /** The phone has not told of any change since the start. */
  isStarting: boolean
  isOnboarding: boolean
}

/** What a change of the app's state asks for. */
export function absenceRule(state: AppState, { isStarting, isOnboarding }: Absence) {
  if (state === 'active' && !isStarting && !isOnboarding) return 'check'
  return state === 'active' ? 'forget' : 'store'
}

/** Whether the lock is to show after an absence; undefined leaves it as it is. */
export function lockRule(holder: {
  isSignedIn: boolean
  secondsAway: number
  screen: CurrentScreen
}): boolean | undefined {
  if (!holder.isSignedIn) return undefined
  const hasOwnWay = ['SetPasswordDailyLogin', 'ForceUpdateNow'].some((name) =>
    isAt(holder.screen, name),
  )
  if (hasOwnWay) return false
  return holder.secondsAway > 15 || undefined
}
