import { stackOf } from '../../navigation/stackOf'
import { fillUpdateKYC } from '../../store/classicForms'
import {
  UKCardProcessing,
  UKConfirmLivenessCheck,
  UKDocumentImages,
  UKLivenessCheck,
  UKProcessing,
  UKRecordingSelfie,
} from './captures'
import { UKAdditionalInformation, UKPersonalInformation } from './forms'
import type { ClassicUpdateStackRoutes } from './routes'
import { UKConfirmationKYC } from './UKConfirmationKYC'
import { UKWorkInfo } from './UKWorkInfo'

/** The classic update of the holder's record. `useKycStart` fills its draft and opens it. */
export const UpdateKYCStackScreen = stackOf<ClassicUpdateStackRoutes>(
  {
    UKCardProcessing,
    UKDocumentImages,
    UKPersonalInformation,
    UKConfirmLivenessCheck,
    UKLivenessCheck,
    UKRecordingSelfie,
    UKProcessing,
    UKAdditionalInformation,
    UKWorkInfo,
    UKConfirmationKYC,
  },
  { draft: fillUpdateKYC },
)
