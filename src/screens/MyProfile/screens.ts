import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import ChangePassword from './ChangePassword'
import ChangePin from './ChangePin'
import ForgetPasswordOTP from './ForgetPasswordOTP'
import ForgetPinOTP from './ForgetPinOTP'
import MyProfile from './MyProfile'
import SetPasswordNewCustomer from './ProfileSetPasswordNewCustomer'
import ResetPin from './ResetPin'
import ResetPinVerification from './ResetPinVerification'
import type { ProfileRoutes, ProfileStackRoutes } from './routes'
import Settings from './Settings'

const aloneToo = {
  Cliq: Coming,
  CliqManagement: Coming,
  CliqTermsAndConditions: Coming,
  SubscribeOTP: Coming,
  UnRegisterSendOTP: Coming,
  ChangePassword,
  ChangePin,
  ListOfChargeAndLimits: Coming,
  ChargeAndLimitsLocal: Coming,
  ChargeAndLimitsInternational: Coming,
  ChargeAndLimitsCharges: Coming,
}

export default {
  MyProfileStackScreen: stackOf<ProfileStackRoutes>({
    MyProfile,
    Settings,
    ...aloneToo,
    MyAccount: Coming,
    MapSelection: Coming,
    ChangeAlias: Coming,
    AddCliq: Coming,
    AddCliqOTP: Coming,
    TerminateOTP: Coming,
    ChangeAliasOTP: Coming,
    ContactUs: Coming,
    PersonalInformation: Coming,
    FAQs: Coming,
    AboutUs: Coming,
    Compliant: Coming,
    TermsAndConditions: Coming,
    ApplicationTermsAndConditions: Coming,
    ResetPin,
    ResetPinVerification,
    ForgetPasswordOTP,
    ForgetPinOTP,
    SetPasswordNewCustomer,
    SetCliqDefault: Coming,
    PrivacyPolicy: Coming,
    DefaultNotification: Coming,
    YourDevices: Coming,
  }),
  ...aloneToo,
} satisfies Screens<ProfileRoutes>
