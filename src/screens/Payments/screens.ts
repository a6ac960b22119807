import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { PaymentRoutes } from './routes'

export default {
  PaymentScreen: Coming,
  PaymentSummary: Coming,
  Merchant: Coming,
  QRReader: Coming,
  Offers: Coming,
  CashInStackScreen: Coming,
  CashOutStackScreen: Coming,
  CorporateSlackScreen: Coming,
} satisfies Screens<PaymentRoutes>
