import type { Screens } from '../../navigation/flow'
import Merchant from './MerchantFlow'
import QRReader from './QRReader'
import type { PaymentRoutes } from './routes'

export default { Merchant, QRReader } satisfies Screens<PaymentRoutes>
