import { useContext, useEffect, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginLogs } from '../../services/bridge'
import { setSecureLastOTP } from '../../services/core/deviceStorage'
import { fillLoginLog } from '../../services/loginServices'
import { IsValidVerificationCode, SendVerificationCode } from '../../services/preLoginServices'
import { CodeEntry } from '../../shared/components/CodeEntry'
import { MessageContext } from '../../shared/components/MessageProvider'
import { messageOf, noAnswer, wrongOTP } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { store, useAppDispatch, useAppSelector } from '../../store/store'
import { ReceiveOTPMoods } from './moods'
import type { LoginRoutes } from './routes'
import { useCompleteLogin } from './useCompleteLogin'

const LENGTH = 5

/** Takes the code that the identity check has had sent. */
export default function ReceiveOTP({ navigation, route }: ScreenProps<'ReceiveOTP', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run, leave } = useStep()
  const completeLogin = useCompleteLogin(navigation, run)
  const { WalletID = '' } = useAppSelector((state) => state.loginForm.LoginDataForm)
  const [code, setCode] = useState('')
  const [hasChecked, setChecked] = useState(false)
  /** The next code that comes whole waits for a press of Verify. */
  const isHeld = useRef(false)
  const loginLogs = useRef<LoginLogs>(null)

  useEffect(() => {
    void fillLoginLog().then((log) => (loginLogs.current = log))
  }, [])

  const check = (code: string) =>
    run(
      async ({ wait }) => {
        const sent = { MSISDN: WalletID, VerificationCode: code }
        const reply = await wait(IsValidVerificationCode(sent, loginLogs.current)).catch(() => ({
          Response: 0,
          Msg: noAnswer().messageDescription,
        }))
        setChecked(true)
        if (reply?.Response !== 1) return setMessage(messageOf('error', wrongOTP(), reply?.Msg))
        await setSecureLastOTP(code)
        if (route.params.MOOD === ReceiveOTPMoods.ContinueLogin)
          return () => void completeLogin(code, { isNewPhone: true })
        const form = store.getState().loginForm.LoginDataForm
        void dispatch(fillLoginDataForm({ ...form, LatOTP: code }))
        return () => navigation.navigate('SetPasswordNewCustomer')
      },
      { isQuiet: true },
    )

  const type = (next: string) => {
    // What is checked is not what stands there any more.
    leave()
    setCode(next)
    const isDue = next.length === LENGTH && !isHeld.current
    isHeld.current = isDue
    if (isDue) void check(next)
  }

  return (
    <CodeEntry
      title={t('Login.OneTimePassword')}
      heading={t('Login.Verification')}
      text={t('Login.EnterOTP').trim()}
      length={LENGTH}
      code={code}
      onChange={type}
      isBusy={isBusy}
      onVerify={() => void check(code)}
      isVerifyDisabled={!hasChecked && code.length < LENGTH}
      resend={{
        send: () => SendVerificationCode({ MSISDN: WalletID }),
        onResend: () => (isHeld.current = true),
      }}
    />
  )
}
