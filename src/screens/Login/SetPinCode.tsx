import { useContext, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { registerPhone } from '../../services/deviceRegistry'
import { resetLoginData } from '../../session/logOut'
import { useSession } from '../../session/useSession'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PinEntry } from '../../shared/components/fields/PinEntry'
import { useStep } from '../../shared/useStep'
import { useAppSelector } from '../../store/store'
import type { LoginRoutes } from './routes'

const LENGTH = 4

/** Asks for the PIN, the last step of a full sign-in. */
export default function SetPinCode({ navigation }: ScreenProps<'SetPinCodeLogin', LoginRoutes>) {
  const { logIn } = useSession()
  const { say } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const [pin, setPin] = useState('')
  /** After an attempt, the next complete PIN isn't submitted automatically. */
  const hasTried = useRef(false)
  const form = useAppSelector((state) => state.loginForm.LoginDataForm)
  const { WalletID = '', LatOTP = '', password, isInactive } = form

  async function signIn(pinCode: string, signal: AbortSignal) {
    const credentials = { walletID: WalletID, lastOTP: LatOTP, pinCode, password }
    const login = await logIn({ credentials, isAccountInactive: isInactive, signal })
    if (!login) return setPin('')
    void registerPhone({ walletID: WalletID, fullName: login.coreLogin.fullName })
  }

  const enter = (pinCode: string) =>
    run(async ({ wait, signal }) => {
      hasTried.current = true
      await wait(signIn(pinCode, signal))
    })

  const type = (next: string) => {
    setPin(next)
    const isDue = next.length === LENGTH && !hasTried.current
    hasTried.current = false
    if (isDue) void enter(next)
  }

  const resetPin = () =>
    navigation.navigate('SetPinFlow', {
      walletNumber: WalletID,
      isPinAsked: true,
      onSucceeded: ({ newCode }) => {
        // Return to this screen first, so that an error is shown here and not on the reset's last page.
        navigation.navigate('SetPinCodeLogin')
        say({ icon: 'success', title: t('Login.PINChanged') })
        setPin('')
        void enter(newCode)
      },
    })

  async function startAgain() {
    // Also aborts a pending sign-in.
    await resetLoginData()
    navigation.reset({
      index: 0,
      routes: [{ name: 'WalletNumber', params: { walletNumber: WalletID } }],
    })
  }

  return (
    <PinEntry
      pin={pin}
      onChange={type}
      isBusy={isBusy}
      onVerify={() => void enter(pin)}
      isVerifyDisabled={pin.length !== LENGTH}
      onForgot={resetPin}
      onClose={() => void startAgain()}
    />
  )
}
