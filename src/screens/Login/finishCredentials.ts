import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import {
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
} from '../../services/core/deviceStorage'
import { GetRegistration, UpdateIsSetPin } from '../../services/loginServices'
import { logIn } from '../../services/loginSession'
import type { PopupMessage } from '../../shared/components/MessageProvider'
import { noAnswer, plainError } from '../../shared/messages'
import type { UserSettings } from '../../store/accountSlices'
import type { AppDispatch } from '../../store/store'

export type Caller = {
  dispatch: AppDispatch
  navigation: Pick<Navigation, 'dispatch' | 'navigate'>
  setMessage: (message: PopupMessage) => void
  userSettings: UserSettings
}

type NewCredentials = {
  walletID: string
  /** The last code that the holder proved the number with. */
  OTP: string
  pinCode: string
  password: string
}

/**
 * Signs in the holder of a wallet that has just got its first PIN. Where that fails, the number leads
 * on: the password, the PIN and the code stand by now.
 */
export async function finishCredentials(
  { dispatch, navigation, setMessage, userSettings }: Caller,
  { walletID, OTP, pinCode, password }: NewCredentials,
) {
  const startAgain = (message: PopupMessage) => {
    navigation.navigate('LoginStackScreen', { screen: 'WalletNumber' })
    setMessage(message)
  }
  try {
    const [registration] = (await GetRegistration(walletID))?.items ?? []
    if (!registration?.requestId) return startAgain(plainError(t('Login.RegistrationError')))
    if (!(await UpdateIsSetPin(registration.requestId)))
      return startAgain(plainError(t('General.PleaseTryAgain')))
    await setSecurePassword(password)
    await setSecurePinCode(pinCode)
    await setSecureLastOTP(OTP)
    await setSecureWalletID(walletID)
    return await logIn(dispatch, navigation, undefined, userSettings, setMessage, '', false, true)
  } catch {
    startAgain(noAnswer())
  }
}
