import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

export type ClassicUpdateStackRoutes = {
  UKCardProcessing: undefined
  UKDocumentImages: undefined
  UKPersonalInformation: undefined
  UKConfirmLivenessCheck: undefined
  UKLivenessCheck: undefined
  UKRecordingSelfie: undefined
  UKProcessing: undefined
  UKAdditionalInformation: undefined
  UKWorkInfo: undefined
  UKConfirmationKYC: undefined
}

export type ClassicKycUpdateRoutes = {
  UpdateKYCStackScreen: Nested<ClassicUpdateStackRoutes>
}

export const classicKycUpdate: Flow<ClassicKycUpdateRoutes> = {
  load: loadScreens('ClassicKycUpdate'),
  routes: {
    UpdateKYCStackScreen: { back: 'disabled' },
  },
}
