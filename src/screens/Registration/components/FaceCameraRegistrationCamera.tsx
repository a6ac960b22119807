import type { ScreenProps } from '../../../navigation/routes'
import { PreparationPage } from '../../../shared/capture/PreparationPage'
import type { RegistrationStackRoutes } from '../routes'
import { stepIndex } from '../pages'

/** Tips for a good selfie. */
export const FaceCameraRegistrationCamera = ({
  navigation,
}: ScreenProps<'FaceCameraRegisitrtionCamera', RegistrationStackRoutes>) => (
  <PreparationPage
    for="face"
    onNext={() => navigation.navigate('LivenessCheck')}
    onBack={() =>
      navigation.navigate('Registration', { customIndex: stepIndex('NationalityInfo') })
    }
  />
)
