import { useContext, useMemo } from 'react'
import { onChange, REREAD_TIMEOUT } from '../services/core/changes'
import { MessageContext } from '../shared/components/popups/MessageProvider'
import { changeHolder, holderNow } from '../store/store'
import { logIn, type LogInOptions } from './logIn'
import { logOut } from './logOut'
import { withTimeout } from '../utils/withTimeout'

/**
 * Renews the holder's record, for example after a payment. The screen stays open, unless the wallet
 * may no longer be used. Never rejects, and need not be awaited.
 */
export async function renew() {
  if (!holderNow().isLoggedIn) return
  return logIn(() => {}, { isRenew: true }).catch(() => undefined)
}

/** Says on the pages that show the holder's record that it is from before a change. */
function markOutdated(isOutdated: 'loading' | 'lost') {
  // The holder may have signed out meanwhile.
  if (holderNow().isLoggedIn) changeHolder({ isOutdated })
}

// Each change to the holder's record renews it. The change waits for that, but not longer than the timeout.
onChange((touched, isQuiet) => {
  if (!touched.includes('walletRecord')) return
  const renewal = renew()
  if (isQuiet) return
  const isDone = renewal.then((login) => {
    if (!login) markOutdated('lost')
  })
  return withTimeout(REREAD_TIMEOUT, isDone).catch(() => markOutdated('loading'))
})

/** The session for screens: `const { renew, logOut } = useSession()`. */
export function useSession() {
  const { say } = useContext(MessageContext)
  return useMemo(
    () => ({
      /**
       * Signs the holder in, and returns the server's record if that succeeds. Shows errors to the
       * holder.
       */
      logIn: (options?: LogInOptions) => logIn(say, options),
      renew,
      /**
       * Signs out and opens the page that asks for the wallet number, with a notice if there is
       * one.
       */
      logOut,
    }),
    [say],
  )
}
