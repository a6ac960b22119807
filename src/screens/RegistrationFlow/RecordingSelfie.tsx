/*
 * Records the selfie video, puts it into the registration draft and goes on to Processing.
 */
import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/registrationForms'
import { CLASSIC_VIDEO } from '../capture/face/livenessKinds'
import { SelfieVideo } from '../capture/face/SelfieVideo'
import type { ClassicStackRoutes } from './routes'

export function RecordingSelfie({
  navigation,
}: ScreenProps<'RecordingSelfie', ClassicStackRoutes>) {
  const { change } = useDraft(fillRegistrationForm)
  return (
    <SelfieVideo
      length={CLASSIC_VIDEO}
      window="circle"
      onRecorded={(RecordingVideo) => {
        // Must come before the navigation, since Processing builds its uploads from the draft and
        // takes RecordingVideo from there.
        change({ RecordingVideo })
        navigation.navigate('Processing')
      }}
      onLeave={navigation.goBack}
    />
  )
}
