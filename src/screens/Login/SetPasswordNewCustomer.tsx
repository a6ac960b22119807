import { useRef } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginRoutes } from './routes'
import { SAME_PASSWORD } from '../../services/credentialServices'
import { refused } from '../../services/core/answer'
import { CheckLogin, ForgetPassword } from '../../services/loginServices'
import { storeForHolder } from '../../session/credentials'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { maybeDone, noAnswer } from '../../shared/messages'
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
  /** A password whose change got no answer. */
  const unanswered = useRef('')

  const submit = (password: string) =>
    run(async ({ wait, tell }) => {
      const explain = (text: string) =>
        tell({ icon: 'error', title: t('profile.FailedToChangePassword'), text })
      const earlier = unanswered.current
      const check = { walletID: WalletID, password: earlier, loginLogs: null }
      // The server may have set the earlier one. The code can't be used again then.
      const found = earlier ? await wait(CheckLogin(check)) : refused()
      if (found.outcome === 'unknown') return tell(noAnswer())
      if (found.outcome === 'done') {
        if (password !== earlier) return explain(t('profile.EarlierChange'))
      } else {
        unanswered.current = password
        const change = { UserName: WalletID, NewPassword: password, VerificationCode: LatOTP }
        const answer = await wait(ForgetPassword(change))
        if (answer.outcome === 'unknown') return tell(maybeDone(t('profile.ChangeUnknown')))
        unanswered.current = ''
        if (answer.outcome === 'refused')
          return explain(
            answer.message === SAME_PASSWORD ? t('profile.differentPassword') : answer.message,
          )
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
