import type { NavigationProp, RouteProp, StackActionHelpers } from '@react-navigation/core'
import type { ContactPickerParams } from '../screens/pickers/VQContactPickerMulti'
import type { SearchPickerParams } from '../screens/pickers/SearchPicker'
import type {
  ProvenIdentity,
  SetPasswordParams,
  SetPinCodeParams,
  SetPinParams,
  VerificationCodeParams,
} from '../screens/credentials/params'
import type { ActionDocumentID, ReceiveOTPMoods } from '../screens/Login/moods'
import type { PaymentScreenParams } from '../payments/descriptor'
import type { AppVersionsResponse } from '../services/appVersions'
import type { PhoneContact } from '../store/flowForms'

/** A stack of screens behind one route; without `screen` its first one opens. */
export type Nested<Screens> =
  | {
      [S in keyof Screens]: { screen: S } & (undefined extends Screens[S]
        ? { params?: Screens[S] }
        : { params: Screens[S] })
    }[keyof Screens]
  | undefined

/** Whatever a screen that is still to come will be opened with. */
type Later = Record<string, unknown> | undefined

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
  RejectedConfirmLivenessCheck: Later
  RejectedDocumentImages: Later
  RejectAdditionalImage: Later
  RejectedLivenessCheck: Later
  RejectedRecordingSelfie: Later
  RejectedProcessing: Later
  RejectedConfirmation: Later
  RejectedWrongInformation: Later
}

export type HomeTabRoutes = {
  MainPage: undefined
  transactions: undefined
  PlaceholderScreen: undefined
  offers: undefined
  location: undefined
}

/** The inbox, under the name that older links know. */
export type NotificationRoutes = { Notfication: undefined }

/** Every route of the client with what it is opened with. `screens.ts` has their screens. */
export type Routes = {
  SplashScreen: undefined
  UnderMaintenance: undefined
  RegistrationFlow: Later
  OnBoarding: undefined
  OnBoard: undefined
  CreditCardRequestScreen: Later
  CreditCardRequestRevampSlackScreen: Later
  RequestCreditCard: Later
  UpdateKycFlow: Later
  Intro: undefined
  WallerUnderReview: undefined
  AppUnderMaintenance: undefined
  BoardingTutorialShared: { onDoneScrolling?: () => void } | undefined
  SetPinFlowShared: SetPinParams
  SetNewPinShared: SetPinParams & ProvenIdentity & { pinOTP: string }
  SetPinOTPShared: SetPinParams & ProvenIdentity
  SetPasswordShared: SetPasswordParams
  JailBreak: undefined
  CreditCardCvv: Later
  CheckCVVCredit: Later
  ChangePINCreditCard: Later
  PlaceSearch: Later
  CliqManagement: Later
  SubscribeOTP: Later
  CliqTermsAndConditions: Later
  CCHistoryDetails: Later
  VerificationCodeShared: VerificationCodeParams
  SetPinCodeShared: SetPinCodeParams
  AddCardTapToPay: Later
  SelectCartTapToPay: Later
  EmptyCards: Later
  TapToPayMaskGroup: Later
  TapToPay: Later
  UpdateOnTerm: undefined
  ForceUpdateNow: { AppVersionsResponse: AppVersionsResponse }
  UpgradeLimitProfile: Later
  ZUZProfiles: Later
  ZUZContainers: Later
  Inbox: Later
  UplodeSupportDocument: Later
  BoardingVideo: undefined
  VoucherDetails: Later
  DigitalVoucherSearch: Later
  DigitalVoucherHistory: Later
  DigitalVouchersDetails: Later
  ManageLists: Later
  MainDigitalVouchers: Later
  HomeScreen: Nested<HomeTabRoutes>
  AllServices: undefined
  UnRegisterSendOTP: Later
  Promotions: undefined
  RegistrationStackScreen: Later
  BillersStackScreen: Later
  PromotionsScreen: Later
  PromotionDetails: Later
  PromotionSearch: Later
  Rarodo: Later
  RarodoDetails: Later
  UpdateKYCStackScreen: Later
  InternationalRemittancesSlackScreen: Later
  TransferMoneySlackSlackScreen: Later
  CardsStackScreen: Later
  TempBasicStackScreen: undefined
  CorporateSlackScreen: Later
  PaymentScreen: PaymentScreenParams
  PaymentSummary: Later
  CashInStackScreen: Later
  TransactionHistory: Later
  Nearby: undefined
  TransactionHistoryScreen: Later
  RequestStatement: Later
  Merchant: Later
  TempBasicScreenQR: undefined
  ReportIssue: Later
  QRReader: Later
  Offers: Later
  TransactionsHome: Later
  Categories: Later
  FilterStatementOfAccount: Later
  GeneralTransactions: Later
  CardsTransactions: Later
  TransactionsDetails: Later
  TransactionWithCategories: Later
  DownloadStatment: Later
  CashOutStackScreen: Later
  RechargeStackScreen: Later
  RuzOvErivStackScreen: Later
  VQContactPickerSingle: { onAddContacts?: (contact: PhoneContact) => void }
  VQContactPickerMulti: ContactPickerParams
  LoginStackScreen: Nested<LoginRoutes>
  SearchPicker: SearchPickerParams
  MyProfileStackScreen: Later
  TransferRequestStackScreen: Later
  NotificationStackScreen: Nested<NotificationRoutes>
  /** `AutoLogin` runs once the holder has proved the number again. */
  VerifyAlreadyLoggedIn: { AutoLogin: () => void }
  SetPinFlow: SetPinParams
  Cliq: Later
  ListOfChargeAndLimits: Later
  ChargeAndLimitsLocal: Later
  ChargeAndLimitsInternational: Later
  ChargeAndLimitsCharges: Later
  ChangePassword: Later
  ChangePin: Later
  AgEngAssociationBills: Later
  AgEngInquiryCategories: Later
}

/**
 * Screens inside a stack that others open by their bare name, and the route that holds them:
 * `navigate('BlockWallet')` works from everywhere.
 */
export const parents = {
  BlockWallet: 'LoginStackScreen',
  SuspendedWallet: 'LoginStackScreen',
  FreezedWallet: 'LoginStackScreen',
  DocumentID: 'LoginStackScreen',
  RejectedConfirmLivenessCheck: 'LoginStackScreen',
  RejectedDocumentImages: 'LoginStackScreen',
  RejectAdditionalImage: 'LoginStackScreen',
  RejectedWrongInformation: 'LoginStackScreen',
  MainPage: 'HomeScreen',
  offers: 'HomeScreen',
  location: 'HomeScreen',
} as const satisfies Partial<Record<keyof (LoginRoutes & HomeTabRoutes), keyof Routes>>

/** What can be opened from everywhere. */
export type OpenRoutes = Routes & Pick<LoginRoutes & HomeTabRoutes, keyof typeof parents>

/** The navigation handle of a screen; `Own` are the routes of the stack that it stands in. */
export type Navigation<Own extends object = Routes> = NavigationProp<Own & OpenRoutes> &
  StackActionHelpers<Own & OpenRoutes>

/** What a screen receives: `ScreenProps<'Merchant'>`, or `ScreenProps<'ReceiveOTP', LoginRoutes>`. */
export type ScreenProps<Name extends keyof Own, Own extends object = Routes> = {
  navigation: Navigation<Own>
  route: RouteProp<Own & Record<string, object | undefined>, Name & string>
}
