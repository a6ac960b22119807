import { folder, type Flow, type Later } from '../../navigation/flow'

export type ProfileRoutes = {
  MyProfileStackScreen: Later
  Cliq: Later
  CliqManagement: Later
  CliqTermsAndConditions: Later
  SubscribeOTP: Later
  UnRegisterSendOTP: Later
  ChangePassword: Later
  ChangePin: Later
  ListOfChargeAndLimits: Later
  ChargeAndLimitsLocal: Later
  ChargeAndLimitsInternational: Later
  ChargeAndLimitsCharges: Later
}

export const profile: Flow<ProfileRoutes> = {
  load: folder('MyProfile'),
  routes: {
    MyProfileStackScreen: {},
    Cliq: {},
    CliqManagement: {},
    CliqTermsAndConditions: {},
    SubscribeOTP: {},
    UnRegisterSendOTP: {},
    ChangePassword: {},
    ChangePin: {},
    ListOfChargeAndLimits: {},
    ChargeAndLimitsLocal: {},
    ChargeAndLimitsInternational: {},
    ChargeAndLimitsCharges: {},
  },
}
