import type { Screens } from '../../navigation/flow'
import LoginStackScreen from './LoginStackScreen'
import type { SignInRoutes } from './routes'
import UpdateOnTerm from './UpdateOnTerm'
import VerifyAlreadyLoggedIn from './VerifyAlreadyLoggedIn'
import WallerUnderReview from './WallerUnderReview'

export default {
  LoginStackScreen,
  VerifyAlreadyLoggedIn,
  UpdateOnTerm,
  WallerUnderReview,
} satisfies Screens<SignInRoutes>
