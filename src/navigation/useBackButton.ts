import { useEffect } from 'react'
import { t } from '../i18n'
import { app } from '../platform/app'
import { backRule } from './backButton'
import { currentScreenOf } from './currentScreen'
import { navigationRef } from './navigationRef'

/** Returns whether the press is used up; what is left of it leaves the app. */
function handleBackButton(askToClose: () => void, tell: (notice: string) => void) {
  if (!navigationRef.isReady()) return true
  const rule = backRule(currentScreenOf(navigationRef.getRootState()))
  if (rule === 'disabled') tell(t('General.BackDisabled'))
  else if (rule === 'closeApp') askToClose()
  else if (navigationRef.canGoBack()) navigationRef.goBack()
  else return false
  return true
}

/** The phone's back button on screens. Open pop-ups are asked before. */
export function useBackButton(askToClose: () => void, tell: (notice: string) => void) {
  useEffect(() => app.onBack(() => handleBackButton(askToClose, tell)), [askToClose, tell])
}
