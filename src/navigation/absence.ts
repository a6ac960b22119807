import { isAt, type CurrentScreen } from './currentScreen'

/** After more seconds than these in the background the lock is shown. */
export const LONG_ABSENCE = 15

/** Whether to show the lock after an absence. Undefined leaves it as it is. */
export function lockRule(holder: {
  isSignedIn: boolean
  /**
   * Whether the lock was visible when the app became active. On some phones the prompt for the fingerprint
   * or the face puts the app in the background, and must not bring the lock back after unlocking.
   */
  wasLocked: boolean
  secondsAway: number
  screen: CurrentScreen
}): boolean | undefined {
  const isOn = (name: string) => isAt(holder.screen, name)
  if (!holder.isSignedIn || isOn('OnBoard')) return undefined
  // The first one asks for the password itself, the second one can't be left.
  if (isOn('SetPasswordDailyLogin') || isOn('ForceUpdateNow')) return false
  return (!holder.wasLocked && holder.secondsAway > LONG_ABSENCE) || undefined
}
