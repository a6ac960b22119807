import { useCallback, useEffect, useState } from 'react'
import { integrity } from '../platform/integrity'
import { network } from '../platform/network'

/** Whether the phone is offline, and whether it is one that must not be trusted with money. */
export function useDeviceWatch() {
  const [isOffline, setOffline] = useState(false)
  const [isUnsafe, setUnsafe] = useState(false)

  useEffect(
    () =>
      network.onChange((isConnected) => {
        setOffline(!isConnected)
        // A VPN comes and goes with the connection.
        integrity.check().then(
          (issue) => issue && setUnsafe(true),
          () => {},
        )
      }),
    [],
  )

  useEffect(() => integrity.onWrongKey(() => setUnsafe(true)), [])

  const CheckNetworkConnection = useCallback(
    async () => setOffline(!(await network.isConnected())),
    [],
  )
  return { isOffline, isUnsafe, CheckNetworkConnection }
}
