import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { SendStep } from '../capture/SendStep'
import { sendParts } from '../capture/sendParts'
import { hasNationalId } from './asked/papers'
import { partsOf, sentTo } from './attachments'
import type { ClassicStackRoutes } from './routes'

/** Sends all that was captured. Refused papers are captured again, and the video stays. */
export function Processing({ navigation }: ScreenProps<'Processing', ClassicStackRoutes>) {
  const { now, change } = useDraft(fillRegistrationForm)
  return (
    <SendStep
      send={() => sendParts(partsOf(now()), 'Registrations', now().wallet_number)}
      onSent={(paths) => {
        change(sentTo(paths))
        // The way back leads past the camera, which has done its work.
        navigation.navigate('PersonalInformation')
        navigation.navigate('AdditionalInformation')
      }}
      onLeave={(outcome) => {
        // What only got lost on its way is still good.
        if (outcome === 'refused') change({ RecordingVideo: undefined })
        navigation.goBack()
      }}
      onRetake={() => {
        navigation.navigate('IDTypes')
        navigation.navigate(hasNationalId(now()) ? 'CardProcessing' : 'DocumentImages')
      }}
      trouble={t('Registration.IssueInRegistration')}
    />
  )
}
