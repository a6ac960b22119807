import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { InsertDevice } from '../../services/deviceRegistry'
import { CheckShopsRegistration, RegisterShops } from '../../services/loginServices'
import type { Say } from '../../shared/components/popups/MessageProvider'
import type { useStep } from '../../shared/useStep'
import { plainError } from '../../shared/messages'
import { finishCredentials, offerRetry, openNumber } from './finishCredentials'

type Run = ReturnType<typeof useStep>['run']
type ChosenCredentials = Record<'walletID' | 'lastOTP' | 'pinCode' | 'password', string>

/**
 * First sign-in to a wallet that was opened in a shop. The holder verifies the number, then chooses a PIN
 * and a password.
 */
export function beginShopsRegistration(walletID: string, say: Say, run: Run) {
  async function register(credentials: ChosenCredentials) {
    const { lastOTP: verificationCode, pinCode, password } = credentials
    const answer = await RegisterShops({ walletID, verificationCode, pinCode, password })
    if (answer.outcome === 'unknown') return offerToRetry(credentials)
    if (answer.outcome === 'refused') {
      openNumber()
      return say(plainError(answer.message || t('General.PleaseTryAgain')))
    }
    await enter(credentials)
  }

  const offerToRetry = (credentials: ChosenCredentials) =>
    offerRetry(say, () => void run(() => registerAgain(credentials)))

  /** The server may have registered the wallet, and only its response was lost. Then it is no longer one of a shop. */
  async function registerAgain(credentials: ChosenCredentials) {
    const { outcome } = await CheckShopsRegistration(walletID)
    if (outcome === 'unknown') return offerToRetry(credentials)
    await (outcome === 'done' ? register : enter)(credentials)
  }

  async function enter(credentials: ChosenCredentials) {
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
      onDoneConfirmPassword: ({ password }) =>
        register({ walletID, lastOTP: OTP, pinCode, password }),
    })

  const setPin = (OTP: string) =>
    navigate('SetPinFlowShared', {
      walletNumber: walletID,
      onSucceeded: ({ newCode }) => setPassword(OTP, newCode),
    })

  navigate('VerificationCodeShared', { walletID, onSuccess: ({ OTP }) => setPin(OTP) })
}
