import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { ProfileRoutes } from './routes'

export default {
  MyProfileStackScreen: Coming,
  Cliq: Coming,
  CliqManagement: Coming,
  CliqTermsAndConditions: Coming,
  SubscribeOTP: Coming,
  UnRegisterSendOTP: Coming,
  ChangePassword: Coming,
  ChangePin: Coming,
  ListOfChargeAndLimits: Coming,
  ChargeAndLimitsLocal: Coming,
  ChargeAndLimitsInternational: Coming,
  ChargeAndLimitsCharges: Coming,
} satisfies Screens<ProfileRoutes>
