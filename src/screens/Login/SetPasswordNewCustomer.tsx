import { useContext, useRef } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { setSecurePassword } from '../../services/core/deviceStorage'
import { ForgetPassword } from '../../services/loginServices'
import { MessageContext } from '../../shared/components/MessageProvider'
import { NewPasswordForm } from '../../shared/components/NewPasswordForm'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'
import type { LoginRoutes } from './routes'

/** The server's words for a password that stands already. */
const SAME = 'The new Password should be different than the current password'

/** Replaces a forgotten password, for which the last code is the proof. */
export default function SetPasswordNewCustomer({
  navigation,
}: ScreenProps<'SetPasswordNewCustomer', LoginRoutes>) {
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { WalletID = '', LatOTP = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)
  const unanswered = useRef('')

  const submit = (password: string) =>
    run(async ({ wait }) => {
      const wasSent = unanswered.current === password
      unanswered.current = password
      const form = { UserName: WalletID, NewPassword: password, VerificationCode: LatOTP }
      const { succeeded, msg } = await wait(ForgetPassword(form))
      unanswered.current = ''
      // The answer was lost, but the password had been set.
      if (succeeded || (wasSent && msg === SAME)) {
        await setSecurePassword(password)
        return () => {
          navigation.navigate('SetPinCodeLogin')
          setMessage(
            messageOf('success', t('General.Success'), t('Login.PasswordChangedSuccessfully')),
          )
        }
      }
      const reason = msg === SAME ? t('profile.differentPassword') : msg
      setMessage(messageOf('error', t('profile.FailedToChangePassword'), reason))
    })

  return (
    <NewPasswordForm
      title={t('Login.AppPassword')}
      confirmTitle={t('Login.ConfirmNewPassword')}
      confirmPlaceholder={t('Login.ConfirmPasswordPlaceHolder')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
