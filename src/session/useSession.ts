import { useContext, useMemo } from 'react'
import { onChange } from '../services/core/changes'
import { MessageContext } from '../shared/components/popups/MessageProvider'
import { holderNow } from '../store/store'
import { logIn, type LogInOptions } from './logIn'
import { logOut } from './logOut'

/**
 * Brings the holder's record up to date, as after a payment. The holder stays on the screen, unless the
 * wallet may not be used any more. Never rejects, and need not be awaited.
 */
export async function renew() {
  if (holderNow().isLoggedIn) await logIn(() => {}, { isRenew: true }).catch(() => {})
}
// What the home page offers and asks for depends on it.
onChange((touched) => (touched.includes('walletRecord') ? renew() : undefined))

/** What a screen may want of the session: `const { renew, logOut } = useSession()`. */
export function useSession() {
  const { say } = useContext(MessageContext)
  return useMemo(
    () => ({
      /** Gets the holder in. Gives the server's record of one who is, and tells why one is not. */
      logIn: (options?: LogInOptions) => logIn(say, options),
      renew,
      /** Signs out and opens the entry of the wallet number, with a notice if there is one. */
      logOut,
    }),
    [say],
  )
}
