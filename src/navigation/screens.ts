import type { ComponentType } from 'react'
import SplashScreen from '../screens/SplashScreen/SplashScreen'
import { lazyScreen } from './lazyScreen'
import type { Routes } from './routes'
import type { ScreenOptions } from './stackOf'

const coming = lazyScreen(() => import('../screens/Coming'))

/**
 * The screen of every route, loaded when it is first opened. The client starts with the first. Each
 * screen types its own properties with `ScreenProps`.
 */
export const screens: Record<keyof Routes, ComponentType<never>> = {
  SplashScreen,
  UnderMaintenance: lazyScreen(() => import('../screens/maintenance/UnderMaintenance')),
  RegistrationFlow: coming,
  OnBoarding: lazyScreen(() => import('../screens/OnBoarding/OnBoardingScreen')),
  OnBoard: lazyScreen(() => import('../screens/legacy/OnBoard')),
  CreditCardRequestScreen: coming,
  CreditCardRequestRevampSlackScreen: coming,
  RequestCreditCard: coming,
  UpdateKycFlow: coming,
  Intro: lazyScreen(() => import('../screens/legacy/Intro')),
  WallerUnderReview: lazyScreen(() => import('../screens/Login/WallerUnderReview')),
  AppUnderMaintenance: lazyScreen(() => import('../screens/maintenance/AppUnderMaintenance')),
  BoardingTutorialShared: lazyScreen(() => import('../screens/legacy/BoardingTutorial')),
  SetPinFlowShared: lazyScreen(() => import('../screens/credentials/SetPinFlow')),
  SetNewPinShared: lazyScreen(() => import('../screens/credentials/SetNewPin')),
  SetPinOTPShared: lazyScreen(() => import('../screens/credentials/SetPinOTP')),
  SetPasswordShared: lazyScreen(() => import('../screens/credentials/SetPasswordShared')),
  JailBreak: lazyScreen(() => import('../screens/JailBreak')),
  CreditCardCvv: coming,
  CheckCVVCredit: coming,
  ChangePINCreditCard: coming,
  PlaceSearch: coming,
  CliqManagement: coming,
  SubscribeOTP: coming,
  CliqTermsAndConditions: coming,
  CCHistoryDetails: coming,
  VerificationCodeShared: lazyScreen(() => import('../screens/credentials/VerificationCodeShared')),
  SetPinCodeShared: lazyScreen(() => import('../screens/credentials/SetPinCodeShared')),
  AddCardTapToPay: coming,
  SelectCartTapToPay: coming,
  EmptyCards: coming,
  TapToPayMaskGroup: coming,
  TapToPay: coming,
  UpdateOnTerm: lazyScreen(() => import('../screens/Login/UpdateOnTerm')),
  ForceUpdateNow: lazyScreen(() => import('../screens/update/ForceUpdateNowScreen')),
  UpgradeLimitProfile: coming,
  ZUZProfiles: coming,
  ZUZContainers: coming,
  Inbox: coming,
  UplodeSupportDocument: coming,
  BoardingVideo: lazyScreen(() => import('../screens/legacy/BoardingVideo')),
  VoucherDetails: coming,
  DigitalVoucherSearch: coming,
  DigitalVoucherHistory: coming,
  DigitalVouchersDetails: coming,
  ManageLists: coming,
  MainDigitalVouchers: coming,
  HomeScreen: lazyScreen(() => import('../screens/Home/HomeTabs')),
  AllServices: lazyScreen(() => import('../screens/Home/AllServices')),
  UnRegisterSendOTP: coming,
  Promotions: lazyScreen(() => import('../screens/Home/Promotions')),
  RegistrationStackScreen: coming,
  BillersStackScreen: coming,
  PromotionsScreen: coming,
  PromotionDetails: coming,
  PromotionSearch: coming,
  Rarodo: coming,
  RarodoDetails: coming,
  UpdateKYCStackScreen: coming,
  InternationalRemittancesSlackScreen: coming,
  TransferMoneySlackSlackScreen: coming,
  CardsStackScreen: coming,
  TempBasicStackScreen: lazyScreen(() => import('../screens/Home/TempBasicStackScreen')),
  CorporateSlackScreen: coming,
  PaymentScreen: coming,
  PaymentSummary: coming,
  CashInStackScreen: coming,
  TransactionHistory: coming,
  Nearby: lazyScreen(() => import('../screens/Nearby/NearBy')),
  TransactionHistoryScreen: coming,
  RequestStatement: coming,
  Merchant: coming,
  TempBasicScreenQR: lazyScreen(async () => {
    const { TempBasicScreenQR } = await import('../screens/Home/TempBasic')
    return { default: TempBasicScreenQR }
  }),
  ReportIssue: coming,
  QRReader: coming,
  Offers: coming,
  TransactionsHome: coming,
  Categories: coming,
  FilterStatementOfAccount: coming,
  GeneralTransactions: coming,
  CardsTransactions: coming,
  TransactionsDetails: coming,
  TransactionWithCategories: coming,
  DownloadStatment: coming,
  CashOutStackScreen: coming,
  RechargeStackScreen: coming,
  RuzOvErivStackScreen: coming,
  VQContactPickerSingle: lazyScreen(() => import('../screens/pickers/VQContactPickerSingle')),
  VQContactPickerMulti: lazyScreen(() => import('../screens/pickers/VQContactPickerMulti')),
  LoginStackScreen: lazyScreen(() => import('../screens/Login/LoginStackScreen')),
  SearchPicker: lazyScreen(() => import('../screens/pickers/SearchPicker')),
  MyProfileStackScreen: coming,
  TransferRequestStackScreen: coming,
  NotificationStackScreen: lazyScreen(
    () => import('../screens/Notifications/NotificationStackScreen'),
  ),
  VerifyAlreadyLoggedIn: lazyScreen(() => import('../screens/Login/VerifyAlreadyLoggedIn')),
  SetPinFlow: lazyScreen(() => import('../screens/credentials/SetPinFlow')),
  Cliq: coming,
  ListOfChargeAndLimits: coming,
  ChargeAndLimitsLocal: coming,
  ChargeAndLimitsInternational: coming,
  ChargeAndLimitsCharges: coming,
  ChangePassword: coming,
  ChangePin: coming,
  AgEngAssociationBills: coming,
  AgEngInquiryCategories: coming,
}

export const transitions: { [Name in keyof Routes]?: ScreenOptions } = {
  BoardingVideo: { animation: 'fade' },
  VoucherDetails: { animationDuration: 350 },
}

/** Loads a screen that will probably be opened next. */
export const preload = (name: keyof Routes) => {
  const screen = screens[name]
  if ('preload' in screen) (screen as ReturnType<typeof lazyScreen>).preload()
}
