import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { LivenessCheck as Liveness } from '../../capture/face/LivenessCheck'
import { liveness, SELFIE_VIDEO } from '../../capture/face/livenessKinds'
import { SelfieVideo } from '../../capture/face/SelfieVideo'
import { SendStep } from '../../capture/SendStep'
import { placeOf, registration } from '../pages'
import type { RegistrationStackRoutes } from '../routes'
import { sendCaptures } from '../sendCaptures'

/** The face of the applicant, and then all that was captured on its way to the server. */
export function LivenessCheck({
  navigation,
}: ScreenProps<'LivenessCheck', RegistrationStackRoutes>) {
  const { values, now, change } = useDraft(registration.draft)
  const onLeave = () =>
    navigation.navigate('Registration', { customIndex: placeOf('NationalityInfo') })

  if (!values.selfiImage)
    return (
      <Liveness
        kind={liveness}
        onPassed={(selfiImage) => change({ selfiImage })}
        onLeave={onLeave}
      />
    )
  if (!values.selfiVedio)
    return (
      <SelfieVideo
        length={SELFIE_VIDEO}
        window="face"
        onRecorded={(selfiVedio) => change({ selfiVedio })}
        onLeave={onLeave}
      />
    )
  return (
    <SendStep
      send={() => sendCaptures(now())}
      onSent={(attachments) => {
        change({ attachments })
        navigation.navigate('Registration', { customIndex: placeOf('CustomerInfo') })
      }}
      onLeave={onLeave}
      onRetake={() => {
        onLeave()
        change({
          frontIdImage: null,
          backIdImage: null,
          additionalDocfrontIdImage: null,
          selfiImage: null,
          selfiVedio: null,
        })
      }}
    />
  )
}
