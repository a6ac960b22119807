import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { InsertDevice } from '../../services/deviceRegistry'
import { RegisterShops } from '../../services/loginServices'
import type { Credentials } from '../../services/core/tokens'
import type { Say } from '../../shared/components/popups/MessageProvider'
import type { useStep } from '../../shared/useStep'
import { noAnswer, plainError } from '../../shared/messages'
import { finishCredentials } from './finishCredentials'

type Run = ReturnType<typeof useStep>['run']

/**
 * First sign-in to a wallet that was opened in a shop. The holder verifies the number, then chooses a PIN
 * and a password.
 */
export function beginShopsRegistration(walletID: string, say: Say, run: Run) {
  async function register(lastOTP: string, pinCode: string, password: string) {
    const answer = await RegisterShops({ walletID, verificationCode: lastOTP, pinCode, password })
    if (answer.outcome !== 'done') {
      // Return to the first step. It also works if the server has registered the wallet and only its response
      // was lost.
      navigate('LoginStackScreen', { screen: 'WalletNumber' })
      return say(
        answer.outcome === 'unknown'
          ? noAnswer()
          : plainError(answer.message || t('General.PleaseTryAgain')),
      )
    }
    await enter({ walletID, lastOTP, pinCode, password })
  }

  async function enter(credentials: Credentials & { walletID: string }) {
    const retry = () => void run(() => enter(credentials))
    const login = await finishCredentials(say, credentials, { retry })
    if (login) void InsertDevice({ walletID, fullName: login.coreLogin.fullName, silent: true })
  }

  const setPassword = (OTP: string, pinCode: string) =>
    navigate('SetPasswordShared', {
      TermsScreenName: 'RegistrationSetPassword',
      TermsType: '1=>TermsAndConditions',
      isViewTerms: true,
      shopsRegistration: true,
      onDoneConfirmPassword: ({ password }) => register(OTP, pinCode, password),
    })

  const setPin = (OTP: string) =>
    navigate('SetPinFlowShared', {
      walletNumber: walletID,
      onSucceeded: ({ newCode }) => setPassword(OTP, newCode),
    })

  navigate('VerificationCodeShared', { walletID, onSuccess: ({ OTP }) => setPin(OTP) })
}
