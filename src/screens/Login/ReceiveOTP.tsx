import { useEffect, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { LoginLogs } from '../../services/core/bridge'
import { fillLoginLog } from '../../services/loginServices'
import { IsValidVerificationCode, SendVerificationCode } from '../../services/preLoginServices'
import { storeForHolder } from '../../session/credentials'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { wrongOTP } from '../../shared/messages'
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
      async ({ ask }) => {
        const sent = { MSISDN: WalletID, VerificationCode: code }
        const answer = IsValidVerificationCode(sent, loginLogs.current)
        await ask(answer, { title: wrongOTP() }).finally(() => setChecked(true))
        await storeForHolder({ walletID: WalletID, lastOTP: code })
        if (route.params.MOOD === ReceiveOTPMoods.ContinueLogin)
          return () => void completeLogin(code, { isNewPhone: true })
        const form = store.getState().loginForm.LoginDataForm
        void dispatch(fillLoginDataForm({ ...form, LatOTP: code }))
        return () => navigation.navigate('SetPasswordNewCustomer')
      },
      { isQuiet: true },
    )

  const type = (next: string) => {
    // The holder has changed the code that is being checked.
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
