import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { integrity } from '../platform/integrity'
import type { IntegrityIssue } from '../platform/integrity/types'
import { network } from '../platform/network'
import { push } from '../platform/push'
import { returns } from '../shared/returns'

/** Watches whether the phone is offline, and whether it fails the integrity checks (root, VPN, wrong key). */
export function useDeviceWatch(isLocked: boolean) {
  const [isOffline, setOffline] = useState(false)
  const [issue, setIssue] = useState<IntegrityIssue>()
  // Behind the lock the holder has not come back yet.
  const tellReturn = useEffectEvent(() => isLocked || returns.tell())

  // A message may tell of a payment that the page in sight doesn't show yet.
  useEffect(() => push.onMessage(() => tellReturn()), [])

  useEffect(() => {
    let wasOffline = false
    return network.onChange((isConnected) => {
      setOffline(!isConnected)
      if (isConnected && wasOffline) tellReturn()
      wasOffline = !isConnected
      // Checked on every change of the connection, since a VPN may have been switched on.
      integrity.check().then(
        (found) => found && setIssue(found),
        () => {},
      )
    })
  }, [])

  useEffect(() => integrity.onWrongKey(() => setIssue('pinning')), [])

  const CheckNetworkConnection = useCallback(
    async () => setOffline(!(await network.isConnected())),
    [],
  )
  return { isOffline, issue, CheckNetworkConnection }
}
