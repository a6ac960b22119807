import { useEffect, useRef, useState } from 'react'
import { app } from '../../platform/app'
import { network } from '../../platform/network'
import { useAppSelector } from '../../store/store'

/** Counts how often the holder came back to an open page: through the lock, or online again. */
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
  // Every sign-in brings a new record of it. Payments renew it as well, but read what they change.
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
