import { useContext, useLayoutEffect, useState } from 'react'
import { resetTo } from '../../navigation/navigationRef'
import { MessageContext } from '../../shared/components/MessageProvider'
import { holderNow } from '../../store/store'
import { DailyLogin } from './DailyLogin'

type Props = {
  /** Unlocks the client. */
  toggleModal: () => void
}

/** Lies over the screen of a holder who was away for too long. */
export default function DailyLoginPopup({ toggleModal }: Props) {
  const unlock = useMessageOfHolder(toggleModal)

  const replacePassword = () => {
    // What the lock covers must be gone before it is.
    resetTo('LoginStackScreen', {
      screen: 'SetPasswordDailyLogin',
      params: { isPasswordForgotten: true },
    })
    toggleModal()
  }
  return <DailyLogin toggleModal={unlock} onForgotPassword={replacePassword} />
}

/**
 * Messages lie over the lock, but one from before it, such as the result of a payment, is for the
 * holder alone: it waits until the lock has gone.
 */
function useMessageOfHolder(toggleModal: () => void) {
  const { message, setMessage } = useContext(MessageContext)
  const [kept] = useState(message)
  // Before the lock's own field asks for the focus.
  useLayoutEffect(() => {
    if (kept.show) setMessage({ ...kept, show: false })
  }, [kept, setMessage])

  return () => {
    toggleModal()
    const isSignedIn = holderNow().isLoggedIn
    if (kept.show && isSignedIn) setMessage(kept)
  }
}
