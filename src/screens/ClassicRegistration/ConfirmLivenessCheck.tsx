import type { ScreenProps } from '../../navigation/routes'
import { PreparationPage } from '../../shared/capture/PreparationPage'
import type { ClassicStackRoutes } from './routes'

export const ConfirmLivenessCheck = ({
  navigation,
}: ScreenProps<'ConfirmLivenessCheck', ClassicStackRoutes>) => (
  <PreparationPage
    for="classicFace"
    onNext={() => navigation.navigate('LivenessCheck')}
    onBack={navigation.goBack}
  />
)
