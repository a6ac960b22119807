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
    let isStarting = true

    async function check(absence: Promise<number>) {
      const [secondsAway, signedIn, screen] = await Promise.all([
        absence,
        isSignedIn(),
        getCurrentScreen(),
      ])
      const isLocked = lockRule({ isSignedIn: signedIn, secondsAway, screen })
      if (isLocked !== undefined) setLocked(isLocked)
    }

    async function onChange(state: AppState) {
      // Both now: who is back may leave again before anything is checked.
      const left = String(Date.now())
      const absence = getStorageLastInactive()
      const isOnboarding = state === 'active' && (await getCurrentScreen('OnBoard'))
      const rule = absenceRule(state, { isStarting, isOnboarding })
      if (rule === 'check') {
        setTimeout(() => void check(absence).catch(() => {}), 200)
        return
      }
      isStarting = false
      await setStorageLastInactive(rule === 'store' ? left : undefined)
    }

    const stop = app.onStateChange((state) => void onChange(state).catch(() => {}))
    return () => {
      stop()
      void setStorageLastInactive()
    }
  }, [setLocked])
}
