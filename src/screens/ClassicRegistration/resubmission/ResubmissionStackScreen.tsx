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
 * The correction of a rejected registration. The sign-in opens the page that belongs to the reason of the
 * rejection.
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
