import type { Screens } from '../../navigation/flow'
import { PaymentScreen } from './PaymentScreen'
import { PaymentSummary } from './PaymentSummary'
import type { PayingRoutes } from './routes'

export default { PaymentScreen, PaymentSummary } satisfies Screens<PayingRoutes>
