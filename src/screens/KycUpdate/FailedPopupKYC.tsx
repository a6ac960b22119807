import type { ScreenProps } from '../../navigation/routes'
import { ScanFailed } from '../../shared/capture/ScanFailed'
import type { KycUpdateStackRoutes } from './routes'

/** Says that the card could not be read. Going back keeps the draft for another try. */
export const FailedPopupKYC = ({
  navigation,
}: ScreenProps<'FailedPopupKYC', KycUpdateStackRoutes>) => <ScanFailed onDone={navigation.goBack} />
