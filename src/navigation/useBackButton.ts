import { useEffect } from 'react'
import { t } from '../i18n'
import { app } from '../platform/app'
import { backRule } from './backButton'
import { currentScreenOf } from './currentScreen'
import { navigationRef } from './navigationRef'

/** Returns false if the press was not handled. The phone then leaves the app. */
function handleBackButton(askToClose: () => void, showNotice: (notice: string) => void) {
  if (!navigationRef.isReady()) return true
  const rule = backRule(currentScreenOf(navigationRef.getRootState()))
  if (rule === 'disabled') showNotice(t('General.BackDisabled'))
  else if (rule === 'closeApp') askToClose()
  else if (navigationRef.canGoBack()) navigationRef.goBack()
  else return false
  return true
}

/** Handles the phone's back button on screens. Open pop-ups handle it first. */
export function useBackButton(askToClose: () => void, showNotice: (notice: string) => void) {
  useEffect(
    () => app.onBack(() => handleBackButton(askToClose, showNotice)),
    [askToClose, showNotice],
  )
}
