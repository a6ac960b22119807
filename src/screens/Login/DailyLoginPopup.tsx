import { resetTo } from '../../navigation/navigationRef'
import { DailyLogin } from './DailyLogin'

type Props = {
  /** Unlocks the client. */
  toggleModal: () => void
}

/** Lies over the screen of a holder who was away for too long. */
export default function DailyLoginPopup({ toggleModal }: Props) {
  const replacePassword = () => {
    // What the lock covers must be gone before it is.
    resetTo('LoginStackScreen', {
      screen: 'SetPasswordDailyLogin',
      params: { isPasswordForgotten: true },
    })
    toggleModal()
  }
  return <DailyLogin toggleModal={toggleModal} onForgotPassword={replacePassword} />
}
