import { useState } from 'react'
import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { LivenessCheck } from '../../shared/capture/face/LivenessCheck'
import { renewedLiveness, SELFIE_VIDEO } from '../../shared/capture/face/livenessKinds'
import { SelfieVideo } from '../../shared/capture/face/SelfieVideo'
import { withSelfie } from './captures'
import type { KycUpdateStackRoutes } from './routes'

/** Takes a selfie, then a short video. */
export function LivenessCheckKYC({
  navigation,
}: ScreenProps<'LivenessCheckKYC', KycUpdateStackRoutes>) {
  const { values, now, change } = useDraft(fillUpdateKycFlowForm)
  const [hasSelfie, setHasSelfie] = useState(false)
  const goOn = () => navigation.replace('Fillinformation')
  if (!hasSelfie)
    return (
      <LivenessCheck
        kind={renewedLiveness}
        held={values.selfiImage}
        onPassed={(selfiImage) => {
          change(withSelfie(selfiImage))
          if (now().selfiVedio) goOn()
          else setHasSelfie(true)
        }}
        onLeave={navigation.goBack}
      />
    )
  return (
    <SelfieVideo
      length={SELFIE_VIDEO}
      window="face"
      onRecorded={(selfiVedio) => {
        change({ selfiVedio })
        goOn()
      }}
      onLeave={navigation.goBack}
    />
  )
}
