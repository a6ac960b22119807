import { backButtonDeactivatedScreens, leavableScreens } from './backButtonDeactivatedScreens'
import type { CurrentScreen } from './currentScreen'

const rootScreens = ['RegistrationFlow', 'HomeScreen', 'OnBoardingScreen', 'OnBoarding']

/** What the phone's back button does on a screen. */
export function backRule({ StackName, ScreenName }: CurrentScreen) {
  const current = [ScreenName || StackName, StackName || ScreenName].map((name) =>
    name.toLowerCase(),
  )
  // A listed name also counts for screens whose own name is a part of it.
  const isListedIn = (names: string[]) =>
    names.some((name) => current.some((part) => name.toLowerCase().includes(part)))

  if (leavableScreens.includes(ScreenName || StackName)) return 'goBack'
  if (isListedIn(backButtonDeactivatedScreens)) return 'disabled'
  return isListedIn(rootScreens) ? 'closeApp' : 'goBack'
}
