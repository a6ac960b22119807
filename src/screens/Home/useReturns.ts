import { useEffect, useRef, useState } from 'react'
import { app } from '../../platform/app'
import { network } from '../../platform/network'
import { useAppSelector } from '../../store/store'

/** Counts how often the holder unlocked the app or came back online. The page reloads its data then. */
export function useReturns() {
  const [count, setCount] = useState(0)
  const wasAway = useRef(false)
  useEffect(
    () =>
      app.onStateChange((state) => {
        if (state === 'active') wasAway.current = true
      }),
    [],
  )
  // Each sign-in sets a new `walletStatus` object. Payments do so too, but they reload their data
  // themselves, so count only sign-ins after the app was in the background.
  const status = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletStatus)
  useEffect(() => {
    if (wasAway.current) setCount((returns) => returns + 1)
    wasAway.current = false
  }, [status])

  useEffect(() => {
    let wasOffline = false
    return network.onChange((isOnline) => {
      if (isOnline && wasOffline) setCount((returns) => returns + 1)
      wasOffline = !isOnline
    })
  }, [])
  return count
}
