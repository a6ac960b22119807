import { useContext, useMemo } from 'react'
import { navigationRef } from '../navigation/navigationRef'
import { logIn, logOut } from '../services/loginSession'
import { MessageContext } from '../shared/components/MessageProvider'
import { holderNow, store } from '../store/store'

/** What a screen may want of the session: `const { renew, logOut } = useSession()`. */
export function useSession() {
  const { setMessage } = useContext(MessageContext)
  return useMemo(
    () => ({
      /**
       * Brings the holder's record up to date, as after a payment. The holder stays on the screen,
       * unless the wallet may not be used any more. Never rejects, and need not be awaited.
       */
      renew: async () => {
        await logIn(
          store.dispatch,
          navigationRef,
          undefined,
          holderNow(),
          setMessage,
          '',
          false,
          false,
          true,
        ).catch(() => {})
      },
      /** Signs out and opens the entry of the wallet number. */
      logOut: () => logOut(store.dispatch, undefined, navigationRef),
    }),
    [setMessage],
  )
}
