import { useRef } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { SAME_PASSWORD } from '../../services/credentialServices'
import { ForgetPassword } from '../../services/loginServices'
import { storeForHolder } from '../../session/credentials'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { maybeDone } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { useAppDispatch, useAppSelector } from '../../store/store'

/** Replaces a forgotten password. The request is authorised by the last code. */
export default function SetPasswordNewCustomer({
  navigation,
}: ScreenProps<'SetPasswordNewCustomer', LoginRoutes>) {
  const { isBusy, run } = useStep()
  const dispatch = useAppDispatch()
  const form = useAppSelector((state) => state.loginForm.LoginDataForm)
  const { WalletID = '', LatOTP = '' } = form
  const unanswered = useRef('')

  const submit = (password: string) =>
    run(async ({ wait, tell }) => {
      const wasSent = unanswered.current === password
      unanswered.current = password
      const change = { UserName: WalletID, NewPassword: password, VerificationCode: LatOTP }
      const answer = await wait(ForgetPassword(change))
      if (answer.outcome === 'unknown') return tell(maybeDone(t('profile.ChangeUnknown')))
      unanswered.current = ''
      // If a retry is refused as "same password", the first try had set it and only its response was lost.
      const isSet = answer.outcome === 'done' || (wasSent && answer.message === SAME_PASSWORD)
      if (!isSet) {
        const reason =
          answer.message === SAME_PASSWORD ? t('profile.differentPassword') : answer.message
        return tell({ icon: 'error', title: t('profile.FailedToChangePassword'), text: reason })
      }
      await storeForHolder({ walletID: WalletID, password })
      dispatch(fillLoginDataForm({ ...form, password }))
      tell({
        icon: 'success',
        title: t('General.Success'),
        text: t('Login.PasswordChangedSuccessfully'),
      })
      return () => navigation.navigate('SetPinCodeLogin')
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
