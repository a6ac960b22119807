import { resetTo } from '../../navigation/navigationRef'
import { DailyLogin } from './DailyLogin'

type Props = {
  onClose: () => void
}

/** Lock over the current screen, after the app was in the background for too long. */
export default function DailyLoginPopup({ onClose }: Props) {
  const replacePassword = () => {
    // Leave the covered screen before closing the lock, so that it is never visible.
    resetTo('LoginStackScreen', {
      screen: 'SetPasswordDailyLogin',
      params: { isPasswordForgotten: true },
    })
    onClose()
  }
  return <DailyLogin onClose={onClose} onForgotPassword={replacePassword} />
}
