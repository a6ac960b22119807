import { useEffect, useState } from 'react'
import { network } from '../../platform/network'
import { useAppSelector } from '../../store/store'

/** Counts how often the holder came back to an open page: through the lock, or online again. */
export function useReturns() {
  const [count, setCount] = useState(0)

  // Every sign-in brings a new record of the status, also the one at the lock.
  const status = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletStatus)
  const [known, setKnown] = useState(status)
  if (status !== known) {
    setKnown(status)
    setCount(count + 1)
  }

  useEffect(() => {
    let wasOffline = false
    return network.onChange((isOnline) => {
      if (isOnline && wasOffline) setCount((returns) => returns + 1)
      wasOffline = !isOnline
    })
  }, [])
  return count
}
