import type { ScreenProps } from '../../navigation/routes'
import { ScanFailed } from '../capture/ScanFailed'
import type { KycUpdateStackRoutes } from './routes'

/** The card could not be read. What was answered already stays for another try. */
export const FailedPopupKYC = ({
  navigation,
}: ScreenProps<'FailedPopupKYC', KycUpdateStackRoutes>) => <ScanFailed onDone={navigation.goBack} />
