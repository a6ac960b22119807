import type { ScreenProps } from '../../navigation/routes'
import { PreparationPage } from '../capture/PreparationPage'
import type { KycUpdateStackRoutes } from './routes'

type Props<Name extends keyof KycUpdateStackRoutes> = ScreenProps<Name, KycUpdateStackRoutes>

export const ScreenRegistationCameraKYC = ({ navigation }: Props<'ScreenRegistationCameraKYC'>) => (
  <PreparationPage
    for="card"
    onNext={() => navigation.replace('ScanIdReaderKYC_V1')}
    onBack={navigation.goBack}
  />
)

export const FaceCameraRegistrationCameraKYC = ({
  navigation,
}: Props<'FaceCameraRegisitrtionCameraKYC'>) => (
  <PreparationPage
    for="face"
    onNext={() => navigation.replace('LivenessCheckKYC')}
    onBack={navigation.goBack}
  />
)
