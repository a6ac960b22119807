import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/classicForms'
import { holderNow } from '../../../store/store'
import { SendStep } from '../../capture/SendStep'
import type { ResubmissionRoutes } from '../routes'
import { resubmit } from './resubmit'

/** Sends what was photographed anew. Photos that are refused are taken again, and the video stays. */
export function RejectedProcessing({
  navigation,
}: ScreenProps<'RejectedProcessing', ResubmissionRoutes>) {
  const { values, now, change } = useDraft(fillRejectedRegistrationForm)
  const leave = (outcome?: 'refused' | 'unknown') => {
    // What only got lost on its way is still good.
    if (outcome !== 'unknown') change({ RecordingVideo: undefined })
    navigation.goBack()
  }
  const retake = () => {
    if (values.additionalImage) navigation.navigate('RejectAdditionalImage')
    else if (values.cardImages.front) navigation.navigate('RejectedDocumentImages')
    else leave()
  }
  return (
    <SendStep
      send={() => resubmit(now(), holderNow().walletId ?? '')}
      // What was sent can't be changed any more, so that no page before it stays.
      onSent={() => navigation.reset({ index: 0, routes: [{ name: 'RejectedConfirmation' }] })}
      onLeave={leave}
      onRetake={retake}
      trouble={t('Registration.IssueInRegistration')}
      refusal={t('Registration.UpdateError')}
    />
  )
}
