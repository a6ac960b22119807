import { useContext } from 'react'
import type { Navigation } from '../../navigation/routes'
import { registerPhone } from '../../services/deviceRegistry'
import { GetRegistration } from '../../services/loginServices'
import { InitiateSetPIN } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import type { useStep } from '../../shared/useStep'
import { fillLoginDataForm } from '../../store/flowForms'
import { store, useAppDispatch } from '../../store/store'
import { finishCredentials } from './finishCredentials'
import type { LoginRoutes } from './routes'

/** After a correct code: asks for the PIN, or for a first PIN if the wallet has none. */
export function useCompleteLogin(
  navigation: Navigation<LoginRoutes>,
  run: ReturnType<typeof useStep>['run'],
) {
  const dispatch = useAppDispatch()
  const { say } = useContext(MessageContext)

  return (lastOTP: string, { isNewPhone = false } = {}) =>
    run(async ({ ask }) => {
      const form = store.getState().loginForm.LoginDataForm
      const { WalletID: walletID = '', password = '' } = form

      const [registration] = await ask(GetRegistration(walletID))
      const isSetPin = registration?.isSetPin !== false
      dispatch(fillLoginDataForm({ ...form, LatOTP: lastOTP, isSetPin }))
      if (isSetPin) return () => navigation.navigate('SetPinCodeLogin')
      if (isNewPhone) void InitiateSetPIN({ MSISDN: walletID })

      const signIn = async (pinCode: string, signal: AbortSignal) => {
        const credentials = { walletID, lastOTP, pinCode, password }
        const login = await finishCredentials(say, credentials, {
          signal,
          retry: () => enter(pinCode),
        })
        if (isNewPhone && login)
          await registerPhone({ walletID, fullName: login.coreLogin.fullName })
      }
      const enter = (pinCode: string) => run(({ signal }) => signIn(pinCode, signal))
      return () =>
        navigation.navigate('SetPinFlowShared', {
          walletNumber: walletID,
          onSucceeded: ({ newCode }) => enter(newCode),
        })
    })
}
