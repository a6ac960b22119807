import { useState } from 'react'
import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { LivenessCheck as Liveness } from '../../shared/capture/face/LivenessCheck'
import { classicLiveness } from '../../shared/capture/face/livenessKinds'
import { heldSelfie, isFaceSent, isVideoMissing, withSelfie } from './attachments'
import { leaveCamera } from './Processing'
import type { ClassicStackRoutes } from './routes'

export function LivenessCheck({
  navigation,
}: ScreenProps<'LivenessCheck' | 'LivenessHuawei', ClassicStackRoutes>) {
  const { now, change } = useDraft(fillRegistrationForm)
  const [held] = useState(() => heldSelfie(now()))
  return (
    <Liveness
      kind={classicLiveness}
      held={held}
      onPassed={(selfie) => {
        change(withSelfie(selfie))
        if (isVideoMissing(now())) navigation.navigate('RecordingSelfie')
        else if (isFaceSent(now())) leaveCamera(navigation)
        else navigation.navigate('Processing')
      }}
      onLeave={navigation.goBack}
    />
  )
}
