import { useContext, useRef } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { ForgetPassword } from '../../services/loginServices'
import { storeForHolder } from '../../session/credentials'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { noAnswer } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { useAppDispatch, useAppSelector } from '../../store/store'

/** The server's words for a password that stands already. */
const SAME = 'The new Password should be different than the current password'

/** Replaces a forgotten password, for which the last code is the proof. */
export default function SetPasswordNewCustomer({
  navigation,
}: ScreenProps<'SetPasswordNewCustomer', LoginRoutes>) {
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const dispatch = useAppDispatch()
  const form = useAppSelector((state) => state.loginForm.LoginDataForm)
  const { WalletID = '', LatOTP = '' } = form
  const unanswered = useRef('')

  const submit = (password: string) =>
    run(async ({ wait }) => {
      const wasSent = unanswered.current === password
      unanswered.current = password
      const change = { UserName: WalletID, NewPassword: password, VerificationCode: LatOTP }
      const answer = await wait(ForgetPassword(change))
      if (answer.outcome === 'unknown') return say(noAnswer())
      unanswered.current = ''
      // The password had been set, but the answer was lost.
      const isSet = answer.outcome === 'done' || (wasSent && answer.message === SAME)
      if (!isSet) {
        const reason = answer.message === SAME ? t('profile.differentPassword') : answer.message
        return say({ icon: 'error', title: t('profile.FailedToChangePassword'), text: reason })
      }
      await storeForHolder({ walletID: WalletID, password })
      void dispatch(fillLoginDataForm({ ...form, password }))
      return () => {
        navigation.navigate('SetPinCodeLogin')
        say({
          icon: 'success',
          title: t('General.Success'),
          text: t('Login.PasswordChangedSuccessfully'),
        })
      }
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
