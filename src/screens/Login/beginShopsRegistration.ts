import type { UserSettings } from '../../store/accountSlices'
import type { AppDispatch } from '../../store/store'
import type { PopupMessage } from '../../shared/components/MessageProvider'
import { t } from '../../i18n'
import { InsertDevice } from '../../services/deviceRegistry'
import { RegisterShops } from '../../services/loginServices'
import { plainError } from '../../shared/messages'
import { getMobileNumber } from '../../utils/mobileNumbers'
import { finishCredentials, type Caller } from './finishCredentials'

/**
 * The first sign-in of a wallet that a shop opened: its holder proves the number, then chooses the
 * PIN and the password.
 */
export function beginShopsRegistration(
  dispatch: AppDispatch,
  navigation: Caller['navigation'],
  form: { WalletID: string },
  setMessage: (message: PopupMessage) => void,
  userSettings: UserSettings,
) {
  const walletID = getMobileNumber(form.WalletID)

  async function register(OTP: string, pinCode: string, password: string) {
    const credentials = { walletID, OTP, pinCode, password }
    const reply = await RegisterShops({ verificationCode: OTP, ...credentials })
    if (!reply.succeeded) {
      navigation.navigate('LoginStackScreen', { screen: 'WalletNumber' })
      const message = plainError(reply.msg || t('General.PleaseTryAgain'))
      return setMessage({ ...message, hasButton: true })
    }
    const caller = { dispatch, navigation, setMessage, userSettings }
    const result = await finishCredentials(caller, credentials)
    if (result?.data?.rudazaLogin.response === 1)
      void InsertDevice({ walletID, fullName: result.data.coreLogin?.fullName, silent: true })
  }

  const setPassword = (OTP: string, pinCode: string) =>
    navigation.navigate('SetPasswordShared', {
      TermsScreenName: 'RegistrationSetPassword',
      TermsType: '1=>TermsAndConditions',
      isViewTerms: true,
      shopsRegistration: true,
      onDoneConfirmPassword: ({ password }) => register(OTP, pinCode, password),
    })

  const setPin = (OTP: string) =>
    navigation.navigate('SetPinFlowShared', {
      walletNumber: walletID,
      onSucceeded: ({ newCode }) => setPassword(OTP, newCode),
    })

  navigation.navigate('VerificationCodeShared', {
    walletID,
    onSuccess: ({ OTP }) => setPin(OTP),
  })
}
