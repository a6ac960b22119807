import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { Position } from '../../platform/location/types'
import type { PickedAddress } from '../../services/maps'

export type KycUpdateStackRoutes = {
  PersonalInformationV1: undefined
  AccountInformationKYC: undefined
  IDInformationKYC: undefined
  ScreenRegistationCameraKYC: undefined
  ScanIdReaderKYC_V1: undefined
  DocumentsReaderKYC: undefined
  FaceCameraRegisitrtionCameraKYC: undefined
  LivenessCheckKYC: undefined
  Fillinformation: undefined
  AddressInformationKYC: undefined
  MapSelectionKYC: {
    currentLocation: Position
    setSelectedLocation: (position: Position, address: PickedAddress) => void
  }
  IncomeInformationKYC: undefined
  ExtraDocumentsKYC: undefined
  MoreAboutYouKYC: undefined
  FailedPopupKYC: undefined
}

export type KycUpdateRoutes = {
  UpdateKycFlow: Nested<KycUpdateStackRoutes>
}

export const kycUpdate: Flow<KycUpdateRoutes> = {
  load: loadScreens('KycUpdate'),
  routes: {
    UpdateKycFlow: { look: 'filled' },
  },
}
