import { useEffect, useEffectEvent } from 'react'
import { app } from '../platform/app'
import type { AppState } from '../platform/app/types'
import { getStorageLastInactive, setStorageLastInactive } from '../services/core/deviceStorage'
import { longAbsences, returns } from '../shared/returns'
import { holderNow } from '../store/store'
import { pause } from '../utils/pause'
import { LONG_ABSENCE, lockRule } from './absence'
import { getCurrentScreen } from './currentScreen'

/** Shows the lock when the app was in the background for more than 15 seconds. */
export function useLockAfterAbsence(isLocked: boolean, setLocked: (isLocked: boolean) => void) {
  const isLockedNow = useEffectEvent(() => isLocked)

  useEffect(() => {
    let hasLeft = false

    async function onReturn() {
      // Read everything now: the holder may leave the app again, or unlock it, before the checks are done.
      const wasLocked = isLockedNow()
      const [secondsAway, screen] = await Promise.all([
        getStorageLastInactive(),
        getCurrentScreen(),
        setStorageLastInactive(),
      ])
      if (secondsAway > LONG_ABSENCE) longAbsences.tell()
      await pause(200)
      // The stored credentials don't matter here: the lock must also show if one can't be read.
      const isSignedIn = !!holderNow().isLoggedIn
      const rule = lockRule({ isSignedIn, wasLocked, secondsAway, screen })
      if (rule !== undefined) setLocked(rule)
      // Behind the lock nothing is read until it opens.
      if (!rule && !wasLocked) returns.tell()
    }

    function onChange(state: AppState) {
      if (state !== 'active') {
        hasLeft = true
        return setStorageLastInactive(String(Date.now()))
      }
      // The first 'active' is the app's start, which asks for the password itself.
      return hasLeft ? onReturn() : setStorageLastInactive()
    }

    const stop = app.onStateChange((state) => void onChange(state).catch(() => {}))
    return () => {
      stop()
      void setStorageLastInactive()
    }
  }, [setLocked])
}
