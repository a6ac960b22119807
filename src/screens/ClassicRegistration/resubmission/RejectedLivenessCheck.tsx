import type { ScreenProps } from '../../../navigation/routes'
import { LivenessCheck } from '../../../shared/capture/face/LivenessCheck'
import { repeatedLiveness } from '../../../shared/capture/face/livenessKinds'
import type { ResubmissionRoutes } from '../routes'

export const RejectedLivenessCheck = ({
  navigation,
}: ScreenProps<'RejectedLivenessCheck', ResubmissionRoutes>) => (
  <LivenessCheck
    kind={repeatedLiveness}
    onPassed={() => navigation.navigate('RejectedRecordingSelfie')}
    onLeave={navigation.goBack}
  />
)
