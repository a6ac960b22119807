import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillRegistrationForm } from '../../store/classicForms'
import { LivenessCheck as Liveness } from '../../shared/capture/face/LivenessCheck'
import { classicLiveness } from '../../shared/capture/face/livenessKinds'
import type { ClassicStackRoutes } from './routes'

export function LivenessCheck({
  navigation,
}: ScreenProps<'LivenessCheck' | 'LivenessHuawei', ClassicStackRoutes>) {
  const { change } = useDraft(fillRegistrationForm)
  return (
    <Liveness
      kind={classicLiveness}
      onPassed={(SelfieLiveImage) => {
        change({ SelfieLiveImage })
        navigation.navigate('RecordingSelfie')
      }}
      onLeave={navigation.goBack}
    />
  )
}
