import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { fillRejectedRegistrationForm } from '../../../store/classicForms'
import { holderNow } from '../../../store/store'
import { SendStep } from '../../../shared/capture/SendStep'
import type { ResubmissionRoutes } from '../routes'
import { resubmit } from './resubmit'

/** Uploads the new photos. After a refusal the photos or the face are taken again. */
export function RejectedProcessing({
  navigation,
}: ScreenProps<'RejectedProcessing', ResubmissionRoutes>) {
  const { values, now, change } = useDraft(fillRejectedRegistrationForm)
  const leave = (outcome?: 'refused' | 'unknown') => {
    // After a lost response the video can be sent again.
    if (outcome !== 'unknown') change({ RecordingVideo: undefined })
    navigation.goBack()
  }
  const retake = () => {
    if (values.additionalImage) navigation.navigate('RejectAdditionalImage')
    else if (values.cardImages.front) {
      change({ refusedVideo: values.RecordingVideo })
      navigation.navigate('RejectedDocumentImages')
    } else leave()
  }
  return (
    <SendStep
      send={() => resubmit(now(), holderNow().walletId ?? '')}
      // The correction can't be changed any more: remove its pages from the stack.
      onSent={() => navigation.reset({ index: 0, routes: [{ name: 'RejectedConfirmation' }] })}
      onLeave={leave}
      onRetake={retake}
      trouble={t('Registration.IssueInRegistration')}
      refusal={t('Registration.UpdateError')}
    />
  )
}
