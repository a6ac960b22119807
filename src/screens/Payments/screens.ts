import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import QRReader from './QRReader'
import type { PaymentRoutes } from './routes'

export default {
  Merchant: Coming,
  QRReader,
  Offers: Coming,
  CashInStackScreen: Coming,
  CashOutStackScreen: Coming,
  CorporateSlackScreen: Coming,
} satisfies Screens<PaymentRoutes>
