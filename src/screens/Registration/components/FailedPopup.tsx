import type { ScreenProps } from '../../../navigation/routes'
import { ScanFailed } from '../../../shared/capture/ScanFailed'
import type { RegistrationStackRoutes } from '../routes'

export const FailedPopup = ({
  navigation,
}: ScreenProps<'FailedPopup', RegistrationStackRoutes>) => (
  <ScanFailed onDone={() => navigation.navigate('OnBoarding')} />
)
