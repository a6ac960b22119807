import { useEffect, useEffectEvent } from 'react'
import { app } from '../platform/app'
import type { AppState } from '../platform/app/types'
import {
  getSecureLastOTP,
  getSecureWalletID,
  getStorageLastInactive,
  setStorageLastInactive,
} from '../services/core/deviceStorage'
import { holderNow } from '../store/store'
import { lockRule } from './absence'
import { getCurrentScreen } from './currentScreen'

async function isSignedIn() {
  const credentials = await Promise.all([getSecureWalletID(), getSecureLastOTP()])
  // The credentials are stored a little before the sign-in is through.
  return credentials.every(Boolean) && !!holderNow().isLoggedIn
}

/** Asks for the password again when the holder was away for more than 15 seconds. */
export function useLockAfterAbsence(isLocked: boolean, setLocked: (isLocked: boolean) => void) {
  const isLockedNow = useEffectEvent(() => isLocked)

  useEffect(() => {
    let hasLeft = false

    async function comeBack() {
      // All of it as it is now: who is back may leave again, or get in, before anything is checked.
      const wasLocked = isLockedNow()
      const [secondsAway, screen] = await Promise.all([
        getStorageLastInactive(),
        getCurrentScreen(),
        setStorageLastInactive(),
      ])
      await new Promise((resolve) => setTimeout(resolve, 200))
      const rule = lockRule({ isSignedIn: await isSignedIn(), wasLocked, secondsAway, screen })
      if (rule !== undefined) setLocked(rule)
    }

    function onChange(state: AppState) {
      if (state !== 'active') {
        hasLeft = true
        return setStorageLastInactive(String(Date.now()))
      }
      // The start has its own way to the password.
      return hasLeft ? comeBack() : setStorageLastInactive()
    }

    const stop = app.onStateChange((state) => void onChange(state).catch(() => {}))
    return () => {
      stop()
      void setStorageLastInactive()
    }
  }, [setLocked])
}
