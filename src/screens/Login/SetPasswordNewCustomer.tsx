import { useContext, useRef } from 'react'
import { useTranslation } from '../../i18n'
import type { LoginRoutes, ScreenProps } from '../../navigation/routes'
import { setSecurePassword } from '../../services/deviceStorage'
import { ForgetPassword } from '../../services/loginServices'
import { MessageContext, type PopupMessage } from '../../shared/components/MessageProvider'
import { NewPasswordForm } from '../../shared/components/NewPasswordForm'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'

/** The server's words for a password that stands already. */
const SAME = 'The new Password should be different than the current password'

/** Replaces a forgotten password, for which the last code is the proof. */
export default function SetPasswordNewCustomer({
  navigation,
}: ScreenProps<'SetPasswordNewCustomer', LoginRoutes>) {
  const { t } = useTranslation()
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { WalletID = '', LatOTP = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)
  const unanswered = useRef('')

  const tell = (message: PopupMessage) =>
    setMessage({ show: true, hasButton: true, buttonTitle: t('General.done'), ...message })

  const submit = (password: string) =>
    run(async (wait) => {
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
          tell({
            iconType: 'success',
            messageHeader: t('General.Success'),
            messageDescription: t('Login.PasswordChangedSuccessfully'),
          })
        }
      }
      tell({
        iconType: 'error',
        messageHeader: t('profile.FailedToChangePassword'),
        messageDescription: msg === SAME ? t('profile.differentPassword') : msg,
      })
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
