import { folder, type Flow, type Nested } from '../../navigation/flow'
import type { ActionDocumentID, ReceiveOTPMoods } from './moods'

export type LoginRoutes = {
  /** `isPasswordForgotten` leads on to a new one at once. */
  SetPasswordDailyLogin: { isPasswordForgotten?: boolean } | undefined
  /** `notice` tells a holder who did not sign out why this is the place. */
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

/** The routes beside the login stack. */
export type SignInRoutes = {
  LoginStackScreen: Nested<LoginRoutes>
  /** `AutoLogin` runs once the holder has proved the number again. */
  VerifyAlreadyLoggedIn: { AutoLogin: () => void }
  UpdateOnTerm: undefined
  WallerUnderReview: undefined
}

export const login: Flow<SignInRoutes, typeof inner> = {
  load: folder('Login'),
  routes: {
    LoginStackScreen: { back: 'disabled' },
    VerifyAlreadyLoggedIn: {},
    UpdateOnTerm: { back: 'closeApp' },
    WallerUnderReview: { back: 'closeApp' },
  },
  inner,
}
