import { stackOf } from '../../navigation/stackOf'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { AddressInformationKYC } from './AddressInformationKYC'
import { DocumentsReaderKYC } from './DocumentsReaderKYC'
import { ExtraDocumentsKYC } from './ExtraDocumentsKYC'
import { FailedPopupKYC } from './FailedPopupKYC'
import { Fillinformation } from './Fillinformation'
import { IDInformationKYC } from './IDInformationKYC'
import { IncomeInformationKYC } from './IncomeInformationKYC'
import { orView, viewOf } from './KnownSection'
import { LivenessCheckKYC } from './LivenessCheckKYC'
import { MapSelectionKYC } from './MapSelectionKYC'
import { MoreAboutYouKYC } from './MoreAboutYouKYC'
import { PersonalInformationV1 } from './PersonalInformationV1'
import { FaceCameraRegistrationCameraKYC, ScreenRegistationCameraKYC } from './preparations'
import type { KycUpdateStackRoutes } from './routes'
import { ScanIdReaderKYC_V1 } from './ScanIdReaderKYC_V1'

/** Shows the holder's record, and updates the data that the server asks for. */
export const UpdateKycFlow = stackOf<KycUpdateStackRoutes>(
  {
    PersonalInformationV1,
    AccountInformationKYC: viewOf('AccountInformation'),
    IDInformationKYC: orView('IDInformation', IDInformationKYC),
    ScreenRegistationCameraKYC,
    ScanIdReaderKYC_V1,
    DocumentsReaderKYC,
    FaceCameraRegisitrtionCameraKYC: FaceCameraRegistrationCameraKYC,
    LivenessCheckKYC,
    Fillinformation,
    AddressInformationKYC: orView('AddressInformation', AddressInformationKYC),
    MapSelectionKYC,
    IncomeInformationKYC: orView('IncomeInformation', IncomeInformationKYC),
    ExtraDocumentsKYC,
    MoreAboutYouKYC: orView('MoreAboutYou', MoreAboutYouKYC),
    FailedPopupKYC,
  },
  { draft: fillUpdateKycFlowForm },
)
