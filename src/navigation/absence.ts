import { isAt, type CurrentScreen } from './currentScreen'

/** Whether the lock is to show after an absence; undefined leaves it as it is. */
export function lockRule(holder: {
  isSignedIn: boolean
  /** When the holder came back. The sensor's own prompt counts as an absence on some phones. */
  wasLocked: boolean
  secondsAway: number
  /** Where the holder came back to. */
  screen: CurrentScreen
}): boolean | undefined {
  const isOn = (name: string) => isAt(holder.screen, name)
  if (!holder.isSignedIn || isOn('OnBoard')) return undefined
  // These have their own way to the password, or lead nowhere.
  if (isOn('SetPasswordDailyLogin') || isOn('ForceUpdateNow')) return false
  return (!holder.wasLocked && holder.secondsAway > 15) || undefined
}
