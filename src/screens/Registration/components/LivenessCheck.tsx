import { useState } from 'react'
import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { LivenessCheck as Liveness } from '../../../shared/capture/face/LivenessCheck'
import { liveness, SELFIE_VIDEO } from '../../../shared/capture/face/livenessKinds'
import { SelfieVideo } from '../../../shared/capture/face/SelfieVideo'
import { SendStep } from '../../../shared/capture/SendStep'
import { stepIndex, registration } from '../pages'
import type { RegistrationStackRoutes } from '../routes'
import { sendCaptures } from '../sendCaptures'

/** Takes the selfie and the video, then uploads all that was captured. */
export function LivenessCheck({
  navigation,
}: ScreenProps<'LivenessCheck', RegistrationStackRoutes>) {
  const { values, now, change } = useDraft(registration.draft)
  const [hasSelfie, setHasSelfie] = useState(false)
  const onLeave = () =>
    navigation.navigate('Registration', { customIndex: stepIndex('NationalityInfo') })

  if (!hasSelfie)
    return (
      <Liveness
        kind={liveness}
        held={values.selfiImage}
        onPassed={(selfiImage) => {
          // A video belongs to its selfie.
          if (selfiImage !== values.selfiImage) change({ selfiImage, selfiVedio: null })
          setHasSelfie(true)
        }}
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
        navigation.navigate('Registration', { customIndex: stepIndex('CustomerInfo') })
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
