import { stackOf } from '../../../navigation/stackOf'
import { fillRejectedRegistrationForm } from '../../../store/classicForms'
import { recordingSelfie } from '../RecordingSelfie'
import type { ResubmissionRoutes } from '../routes'
import { RejectAdditionalImage } from './RejectAdditionalImage'
import { RejectedConfirmation } from './RejectedConfirmation'
import { RejectedConfirmLivenessCheck } from './RejectedConfirmLivenessCheck'
import { RejectedDocumentImages } from './RejectedDocumentImages'
import { RejectedLivenessCheck } from './RejectedLivenessCheck'
import { RejectedProcessing } from './RejectedProcessing'
import { RejectedWrongInformation } from './RejectedWrongInformation'

/**
 * For holders whose registration was sent back. The sign-in opens the first page that their reason asks
 * for.
 */
export const ResubmissionStackScreen = stackOf<ResubmissionRoutes>(
  {
    RejectedWrongInformation,
    RejectedDocumentImages,
    RejectAdditionalImage,
    RejectedConfirmLivenessCheck,
    RejectedLivenessCheck,
    RejectedRecordingSelfie: recordingSelfie(fillRejectedRegistrationForm, 'RejectedProcessing'),
    RejectedProcessing,
    RejectedConfirmation,
  },
  { draft: fillRejectedRegistrationForm },
)
