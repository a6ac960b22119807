import { t } from '../../i18n'
import type { Navigation, ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { SendStep } from '../../shared/capture/SendStep'
import { sendParts } from '../../shared/capture/sendParts'
import { hasNationalId } from './asked/papers'
import { partsOf, uploadedTo } from './attachments'
import type { ClassicStackRoutes } from './routes'

/** Goes on after the face, and removes the camera's screens from the stack, so that Back skips them. */
export function leaveCamera(navigation: Navigation<ClassicStackRoutes>) {
  navigation.navigate('PersonalInformation')
  navigation.navigate('AdditionalInformation')
}

/** Uploads what was captured. After a refusal the documents or the face are captured again. */
export function Processing({ navigation }: ScreenProps<'Processing', ClassicStackRoutes>) {
  const { now, change } = useDraft(fillRegistrationForm)
  return (
    <SendStep
      send={() => sendParts(partsOf(now()), 'Registrations', now().wallet_number)}
      onSent={(paths) => {
        change(uploadedTo(paths))
        leaveCamera(navigation)
      }}
      onLeave={(outcome) => {
        // After a lost response the video can be sent again.
        if (outcome === 'refused') change({ RecordingVideo: undefined })
        navigation.goBack()
      }}
      onRetake={() => {
        change({ refusedVideo: now().RecordingVideo })
        navigation.navigate('IDTypes')
        navigation.navigate(hasNationalId(now()) ? 'CardProcessing' : 'DocumentImages')
      }}
      trouble={t('Registration.IssueInRegistration')}
    />
  )
}
