import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { fillAlias } from '../../store/flowForms'
import ChangePassword from './ChangePassword'
import ChangePin from './ChangePin'
import AddCliq from './cliq/AddCliq'
import ChangeAlias from './cliq/ChangeAlias'
import Cliq from './cliq/Cliq'
import CliqManagement from './cliq/CliqManagement'
import {
  AddCliqOTP,
  ChangeAliasOTP,
  DefaultNotification,
  SetCliqDefault,
  SubscribeOTP,
  TerminateOTP,
  UnRegisterSendOTP,
} from './cliq/codeScreens'
import {
  ChargeAndLimitsCharges,
  ChargeAndLimitsInternational,
  ChargeAndLimitsLocal,
} from './ChargesAndLimits'
import ContactUs from './ContactUs'
import {
  AboutUs,
  ApplicationTermsAndConditions,
  CliqTermsAndConditions,
  Compliant,
  PrivacyPolicy,
  TermsAndConditions,
} from './DocumentPages'
import FAQs from './FAQs'
import ForgetPasswordOTP from './ForgetPasswordOTP'
import ForgetPinOTP from './ForgetPinOTP'
import ListOfChargeAndLimits from './ListOfChargeAndLimits'
import MapSelection from './MapSelection'
import MyAccount from './MyAccount'
import MyProfile from './MyProfile'
import PersonalInformation from './PersonalInformation'
import SetPasswordNewCustomer from './ProfileSetPasswordNewCustomer'
import ResetPin from './ResetPin'
import ResetPinVerification from './ResetPinVerification'
import type { ProfileRoutes, ProfileStackRoutes } from './routes'
import Settings from './Settings'
import YourDevices from './YourDevices'

const aloneToo = {
  Cliq,
  CliqManagement,
  CliqTermsAndConditions,
  SubscribeOTP,
  UnRegisterSendOTP,
  ChangePassword,
  ChangePin,
  ListOfChargeAndLimits,
  ChargeAndLimitsLocal,
  ChargeAndLimitsInternational,
  ChargeAndLimitsCharges,
}

export default {
  MyProfileStackScreen: stackOf<ProfileStackRoutes>(
    {
      MyProfile,
      Settings,
      ...aloneToo,
      MyAccount,
      MapSelection,
      ChangeAlias,
      AddCliq,
      AddCliqOTP,
      TerminateOTP,
      ChangeAliasOTP,
      ContactUs,
      PersonalInformation,
      FAQs,
      AboutUs,
      Compliant,
      TermsAndConditions,
      ApplicationTermsAndConditions,
      ResetPin,
      ResetPinVerification,
      ForgetPasswordOTP,
      ForgetPinOTP,
      SetPasswordNewCustomer,
      SetCliqDefault,
      PrivacyPolicy,
      DefaultNotification,
      YourDevices,
    },
    { draft: fillAlias },
  ),
  ...aloneToo,
} satisfies Screens<ProfileRoutes>
