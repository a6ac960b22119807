import { useContext } from 'react'
import type { Navigation } from '../../navigation/routes'
import { registerPhone } from '../../services/deviceRegistry'
import { getSecurePassword } from '../../services/core/deviceStorage'
import { GetRegistration } from '../../services/loginServices'
import { InitiateSetPIN } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/MessageProvider'
import type { useStep } from '../../shared/useStep'
import { fillLoginDataForm, type LoginDataForm } from '../../store/flowForms'
import { holderNow, store, useAppDispatch } from '../../store/store'
import { finishCredentials } from './finishCredentials'
import type { LoginRoutes } from './routes'

/** What follows a right code: the PIN, or for a wallet that has none yet its first one. */
export function useCompleteLogin(
  navigation: Navigation<LoginRoutes>,
  run: ReturnType<typeof useStep>['run'],
) {
  const dispatch = useAppDispatch()
  const { setMessage } = useContext(MessageContext)

  return (OTP: string, { isNewPhone = false } = {}) =>
    run(async ({ wait }) => {
      const form = store.getState().loginForm.LoginDataForm
      const { WalletID: walletID = '' } = form
      const fill = (changes: LoginDataForm) => dispatch(fillLoginDataForm({ ...form, ...changes }))

      const [registration] = (await wait(GetRegistration(walletID)))?.items ?? []
      if (registration?.isSetPin !== false) {
        void fill({ LatOTP: OTP })
        return () => navigation.navigate('SetPinCodeLogin')
      }
      void fill({ LatOTP: OTP, isSetPin: false })
      if (isNewPhone) void InitiateSetPIN({ MSISDN: walletID }).catch(() => {})

      const signIn = async (pinCode: string) => {
        const password = (await getSecurePassword()) ?? ''
        const result = await finishCredentials(
          { dispatch, navigation, setMessage, userSettings: holderNow() },
          { walletID, OTP, pinCode, password },
        )
        if (isNewPhone && result?.success)
          await registerPhone({ walletID, fullName: result.data?.coreLogin?.fullName })
      }
      return () =>
        navigation.navigate('SetPinFlowShared', {
          walletNumber: walletID,
          onSucceeded: ({ newCode }) => run(() => signIn(newCode)),
        })
    })
}
