import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { ActionDocumentID, ReceiveOTPMoods } from './moods'

export type LoginRoutes = {
  /** `isPasswordForgotten` starts the reset of the password at once. */
  SetPasswordDailyLogin: { isPasswordForgotten?: boolean } | undefined
  /** `notice` explains why the holder was signed out. */
  WalletNumber: { walletNumber?: string; notice?: string } | undefined
  setPasswordLogin: undefined
  DocumentID: { MOOD: ActionDocumentID; walletID?: string }
  ReceiveOTP: { MOOD: ReceiveOTPMoods }
  SetPinCodeLogin: undefined
  BlockWallet: { onUnBlockPress?: () => void } | undefined
  SuspendedWallet: undefined
  FreezedWallet: undefined
  SetPasswordNewCustomer: undefined
}

const inner = {
  LoginStackScreen: ['BlockWallet', 'SuspendedWallet', 'FreezedWallet', 'DocumentID'],
} as const

/** Sign-in screens outside the login stack. */
export type SignInRoutes = {
  LoginStackScreen: Nested<LoginRoutes>
  /** `AutoLogin` is called after the number was verified. */
  VerifyAlreadyLoggedIn: { AutoLogin: () => void }
  UpdateOnTerm: undefined
  WallerUnderReview: undefined
}

export const login: Flow<SignInRoutes, typeof inner> = {
  load: loadScreens('Login'),
  routes: {
    LoginStackScreen: { back: 'disabled' },
    VerifyAlreadyLoggedIn: {},
    UpdateOnTerm: { back: 'closeApp' },
    WallerUnderReview: { back: 'closeApp' },
  },
  inner,
}
