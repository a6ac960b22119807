import { useContext } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { isKnownPhone } from '../../services/deviceRegistry'
import { CheckLogin, fillLoginLog } from '../../services/loginServices'
import { SendVerificationCode } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PasswordField } from '../../shared/components/fields/PasswordField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { noAnswer } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm, type LoginDataForm } from '../../store/flowForms'
import { store, useAppDispatch, useAppSelector } from '../../store/store'
import { isWithinLastDays } from '../../utils/isWithinLastDays'
import { LoginPage } from './LoginPage'
import { ForgotLink } from './ForgotLink'
import { ActionDocumentID, ReceiveOTPMoods } from './moods'
import { OpenAccountLine } from './OpenAccountLine'
import type { LoginRoutes } from './routes'
import { useCompleteLogin } from './useCompleteLogin'
import { isBlocked, refusalText, usePasswordForm } from './usePasswordForm'

/** Asks for the password. The next step depends on the wallet's state and on whether the phone is known. */
export default function SetPassword({ navigation }: ScreenProps<'setPasswordLogin', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { confirm } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const completeLogin = useCompleteLogin(navigation, run)
  const { WalletID = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)

  const fill = (changes: LoginDataForm) =>
    dispatch(fillLoginDataForm({ ...store.getState().loginForm.LoginDataForm, ...changes }))

  const logIn = (password: string) =>
    run(
      async ({ ask, wait, tell }) => {
        const check = { walletID: WalletID, password, loginLogs: await fillLoginLog() }
        const answer = await wait(CheckLogin(check))
        if (answer.outcome === 'unknown') return tell(noAnswer())
        if (answer.outcome === 'refused') {
          return () => {
            form.refuse('password', refusalText(answer.message))
            if (isBlocked(answer.message)) offerToUnblock()
          }
        }
        const isInactive = !isWithinLastDays(answer.data.lastDailyLoginDate, 121)
        void fill({ isInactive, password })
        if (isInactive) return () => askForIdentity(ActionDocumentID.ReactivateAccount)
        if (!(await ask(isKnownPhone(WalletID))))
          return () => askForIdentity(ActionDocumentID.LoginFromNewDevice)
        return () =>
          navigation.navigate('VerificationCodeShared', {
            walletID: WalletID,
            onSuccess: ({ OTP }) => void completeLogin(OTP),
          })
      },
      { patience: 3000, about: password },
    )
  const form = usePasswordForm((password) => void logIn(password))

  const askForIdentity = (MOOD: ActionDocumentID) => navigation.navigate('DocumentID', { MOOD })

  const offerToUnblock = () =>
    confirm({
      icon: 'reject',
      title: t('Login.BlockedTitle'),
      text: t('Login.NeedToUnblock'),
      button: t('Login.Unblock'),
      onPress: () => {
        void SendVerificationCode({ MSISDN: WalletID })
        navigation.navigate('ReceiveOTP', { MOOD: ReceiveOTPMoods.ForgetPassword })
      },
    })

  return (
    <LoginPage
      onBack={() =>
        navigation.canGoBack() ? navigation.goBack() : navigation.navigate('OnBoarding')
      }
      footer={<OpenAccountLine />}
    >
      <PasswordField {...form.field('password')} autoFocus returnKeyType="go" />
      <ForgotLink onPress={() => askForIdentity(ActionDocumentID.ForgotPassword)} />
      <VQButton
        type="solid"
        title={t('Login.Login').trim()}
        disabled={isBusy}
        onPress={form.submit}
      />
    </LoginPage>
  )
}
