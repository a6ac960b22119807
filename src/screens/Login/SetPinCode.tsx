import { useContext, useRef, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { registerPhone } from '../../services/deviceRegistry'
import {
  setSecureLastOTP,
  setSecurePinCode,
  setSecureWalletID,
} from '../../services/core/deviceStorage'
import { logIn, resetLoginData } from '../../services/loginSession'
import { MessageContext } from '../../shared/components/MessageProvider'
import { PinEntry } from '../../shared/components/PinEntry'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { holderNow, useAppDispatch, useAppSelector } from '../../store/store'
import type { LoginRoutes } from './routes'

const LENGTH = 4

/** The PIN is the last thing that a full sign-in asks for. */
export default function SetPinCode({ navigation }: ScreenProps<'SetPinCodeLogin', LoginRoutes>) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const [pin, setPin] = useState('')
  /** A PIN that comes whole right after a try is not tried by itself. */
  const hasTried = useRef(false)
  const form = useAppSelector((state) => state.loginForm.LoginDataForm)
  const { WalletID = '', LatOTP = '', isInactive } = form

  async function signIn(pinCode: string) {
    await setSecurePinCode(pinCode)
    await setSecureLastOTP(LatOTP)
    await setSecureWalletID(WalletID)
    const { success, msg, data } = await logIn(
      dispatch,
      navigation,
      undefined,
      holderNow(),
      setMessage,
      'HomeScreen',
      isInactive,
      // Also for a holder who is still signed in: the server must see this PIN.
      true,
    )
    if (data?.rudazaLogin.response === 1)
      void registerPhone({ walletID: WalletID, fullName: data.coreLogin?.fullName })
    if (msg) setMessage(messageOf('error', t('General.PleaseTryAgain'), msg))
    if (!success) setPin('')
  }

  const enter = (pinCode: string) =>
    run(async ({ wait }) => {
      hasTried.current = true
      await wait(signIn(pinCode))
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
      onSucceeded: ({ newCode }) => {
        // A refusal must find its holder here, not in the middle of the reset.
        navigation.navigate('SetPinCodeLogin')
        setMessage(messageOf('success', t('Login.PINChanged')))
        setPin('')
        void enter(newCode)
      },
    })

  async function startAgain() {
    // Also stops a sign-in whose answer is still on its way.
    await resetLoginData(dispatch)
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
