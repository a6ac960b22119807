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

// The holder may have signed out meanwhile.
const outdate = (isOutdated: 'loading' | 'lost') =>
  holderNow().isLoggedIn && changeHolder({ isOutdated })

// The home page depends on the holder's record, so each change to the record renews it.
onChange((touched, isQuiet) => {
  if (!touched.includes('walletRecord')) return
  const renewal = renew()
  if (isQuiet) return
  return withTimeout(
    REREAD_TIMEOUT,
    renewal.then((isRenewed) => isRenewed || outdate('lost')),
  ).catch(() => outdate('loading'))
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
