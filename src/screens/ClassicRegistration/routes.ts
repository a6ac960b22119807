import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

export type ClassicStackRoutes = {
  SignInForm: { walletNumber?: string } | undefined
  CSPDTermsAndConditions: undefined
  Nationalities: undefined
  IDTypes: undefined
  CardProcessing: undefined
  DocumentImages: undefined
  PersonalInformation: undefined
  ConfirmLivenessCheck: undefined
  LivenessCheck: undefined
  RecordingSelfie: undefined
  Processing: undefined
  AdditionalInformation: undefined
  WorkInfo: undefined
  SetPassword: undefined
  CliqApprove: undefined
  AddCliqReg: undefined
  ConfirmationKYC: undefined
  PinVerification: undefined
  SetPinCode: undefined
  VerificationCode: { walletNumber?: string } | undefined
  LivenessHuawei: undefined
  AddCliqSuccessful: undefined
}

/** The screens for a rejected registration. */
export type ResubmissionRoutes = {
  RejectedWrongInformation: undefined
  RejectedDocumentImages: undefined
  RejectAdditionalImage: undefined
  RejectedConfirmLivenessCheck: undefined
  RejectedLivenessCheck: undefined
  RejectedRecordingSelfie: undefined
  RejectedProcessing: undefined
  RejectedConfirmation: undefined
}

const inner = {
  ResubmissionStackScreen: [
    'RejectedWrongInformation',
    'RejectedDocumentImages',
    'RejectAdditionalImage',
    'RejectedConfirmLivenessCheck',
  ],
} as const

export type ClassicRegistrationRoutes = {
  RegistrationStackScreen: Nested<ClassicStackRoutes>
  ResubmissionStackScreen: Nested<ResubmissionRoutes>
}

export const classicRegistration: Flow<ClassicRegistrationRoutes, typeof inner> = {
  load: loadScreens('ClassicRegistration'),
  routes: {
    RegistrationStackScreen: { back: 'disabled' },
    ResubmissionStackScreen: { back: 'disabled', backAt: { RejectAdditionalImage: 'goBack' } },
  },
  inner,
}
