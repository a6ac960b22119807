import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { Position } from '../../platform/location/types'
import type { WalletAlias } from '../../services/aliases'
import type { ProvenIdentity } from '../credentials/params'

/** Screens of the profile stack. */
export type ProfileStackRoutes = {
  MyProfile: undefined
  Settings: undefined
  MyAccount: undefined
  MapSelection: {
    currentLocation: Position
    setSelectedLocation?: (position: Position) => void
  }
  ChangeAlias: { code: string; data: WalletAlias }
  Cliq: undefined
  AddCliq: { code: string }
  CliqManagement: undefined
  AddCliqOTP: undefined
  /** "false" unsubscribes from CliQ. Otherwise the holder declines the offer on the home page. */
  UnRegisterSendOTP: { ForceUpdate?: string } | undefined
  TerminateOTP: { data: WalletAlias }
  SubscribeOTP: undefined
  ChangeAliasOTP: { data: WalletAlias }
  ChangePassword: undefined
  ChangePin: undefined
  ContactUs: undefined
  PersonalInformation: undefined
  ChargeAndLimitsLocal: undefined
  FAQs: undefined
  AboutUs: undefined
  Compliant: undefined
  TermsAndConditions: undefined
  CliqTermsAndConditions: undefined
  ApplicationTermsAndConditions: undefined
  ListOfChargeAndLimits: undefined
  ResetPin: { pinOTP: string }
  ResetPinVerification: undefined
  ForgetPasswordOTP: undefined
  ForgetPinOTP: ProvenIdentity
  SetPasswordNewCustomer: { code: string }
  SetCliqDefault: undefined
  PrivacyPolicy: undefined
  ChargeAndLimitsInternational: undefined
  DefaultNotification: { data: WalletAlias }
  ChargeAndLimitsCharges: undefined
  YourDevices: undefined
}

/** Screens of the stack that can be opened outside of it too, from the home page and deep links. */
type AloneToo =
  | 'Cliq'
  | 'CliqManagement'
  | 'CliqTermsAndConditions'
  | 'SubscribeOTP'
  | 'UnRegisterSendOTP'
  | 'ChangePassword'
  | 'ChangePin'
  | 'ListOfChargeAndLimits'
  | 'ChargeAndLimitsLocal'
  | 'ChargeAndLimitsInternational'
  | 'ChargeAndLimitsCharges'

export type ProfileRoutes = { MyProfileStackScreen: Nested<ProfileStackRoutes> } & Pick<
  ProfileStackRoutes,
  AloneToo
>

/** The further screens always open in the stack. */
const inner = {
  MyProfileStackScreen: [
    'AddCliq',
    'AddCliqOTP',
    'ChangeAlias',
    'ChangeAliasOTP',
    'DefaultNotification',
    'ForgetPasswordOTP',
    'ForgetPinOTP',
    'ResetPin',
    'ResetPinVerification',
    'SetCliqDefault',
    'TerminateOTP',
  ],
} as const

export const profile: Flow<ProfileRoutes, typeof inner> = {
  load: loadScreens('MyProfile'),
  routes: {
    MyProfileStackScreen: { backAt: { SetPasswordNewCustomer: 'disabled' } },
    Cliq: {},
    CliqManagement: {},
    CliqTermsAndConditions: { back: 'disabled' },
    SubscribeOTP: {},
    UnRegisterSendOTP: {},
    ChangePassword: {},
    ChangePin: {},
    ListOfChargeAndLimits: {},
    ChargeAndLimitsLocal: {},
    ChargeAndLimitsInternational: {},
    ChargeAndLimitsCharges: {},
  },
  inner,
}
