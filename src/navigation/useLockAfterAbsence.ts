import { useEffect } from 'react'
import { app } from '../platform/app'
import type { AppState } from '../platform/app/types'
import {
  getSecureLastOTP,
  getSecureWalletID,
  getStorageLastInactive,
  setStorageLastInactive,
} from '../services/core/deviceStorage'
import { holderNow } from '../store/store'
import { absenceRule, lockRule } from './absence'
import { getCurrentScreen } from './currentScreen'

async function isSignedIn() {
  const credentials = await Promise.all([getSecureWalletID(), getSecureLastOTP()])
  // The credentials are stored a little before the sign-in is through.
  return credentials.every(Boolean) && !!holderNow().isLoggedIn
}

/** Asks for the password again when the holder was away for more than 15 seconds. */
export function useLockAfterAbsence(setLocked: (isLocked: boolean) => void) {
  useEffect(() => {
    let isStoring = false
    let isStarting = true

    async function check() {
      const [secondsAway, signedIn, screen] = await Promise.all([
        getStorageLastInactive(),
        isSignedIn(),
        getCurrentScreen(),
      ])
      const isLocked = lockRule({ isSignedIn: signedIn, secondsAway, screen })
      if (isLocked !== undefined) setLocked(isLocked)
    }

    async function onChange(state: AppState) {
      const left = String(Date.now())
      const isOnboarding = state === 'active' && (await getCurrentScreen('OnBoard'))
      const rule = absenceRule(state, { isStoring, isStarting, isOnboarding })
      if (rule === 'check') {
        setTimeout(() => void check().catch(() => {}), 200)
        return
      }
      isStarting = false
      if (rule === 'forget') return setStorageLastInactive()
      isStoring = true
      await setStorageLastInactive(left).finally(() => (isStoring = false))
    }

    const stop = app.onStateChange((state) => void onChange(state).catch(() => {}))
    return () => {
      stop()
      void setStorageLastInactive()
    }
  }, [setLocked])
}
