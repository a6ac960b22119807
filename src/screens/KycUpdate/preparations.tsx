import type { ScreenProps } from '../../navigation/routes'
import { useDraft } from '../../shared/useDraft'
import { fillUpdateKycFlowForm } from '../../store/kycUpdate'
import { PreparationPage } from '../../shared/capture/PreparationPage'
import { isCardMissing } from './captures'
import type { KycUpdateStackRoutes } from './routes'

type Props<Name extends keyof KycUpdateStackRoutes> = ScreenProps<Name, KycUpdateStackRoutes>

/** Tips before an ID card is scanned or documents are photographed. */
export function ScreenRegistationCameraKYC({ navigation }: Props<'ScreenRegistationCameraKYC'>) {
  const { now } = useDraft(fillUpdateKycFlowForm)
  const camera = () => (isCardMissing(now()) ? 'ScanIdReaderKYC_V1' : 'DocumentsReaderKYC')
  return (
    <PreparationPage
      for="card"
      onNext={() => navigation.replace(camera())}
      onBack={navigation.goBack}
    />
  )
}

export const FaceCameraRegistrationCameraKYC = ({
  navigation,
}: Props<'FaceCameraRegisitrtionCameraKYC'>) => (
  <PreparationPage
    for="face"
    onNext={() => navigation.replace('LivenessCheckKYC')}
    onBack={navigation.goBack}
  />
)
