/*
 * Records the selfie video anew for a registration that was sent back, and goes on to
 * RejectedProcessing.
 */
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/registrationForms'
import { CLASSIC_VIDEO } from '../../capture/face/livenessKinds'
import { SelfieVideo } from '../../capture/face/SelfieVideo'
import type { ResubmissionRoutes } from '../routes'

export function RejectedRecordingSelfie({
  navigation,
}: ScreenProps<'RejectedRecordingSelfie', ResubmissionRoutes>) {
  // This is the draft of the resubmission, the same one RejectedProcessing reads, so the video
  // must be stored before navigating there.
  const { change } = useDraft(fillRejectedRegistrationForm)
  return (
    <SelfieVideo
      length={CLASSIC_VIDEO}
      window="circle"
      onRecorded={(RecordingVideo) => {
        change({ RecordingVideo })
        navigation.navigate('RejectedProcessing')
      }}
      onLeave={navigation.goBack}
    />
  )
}
