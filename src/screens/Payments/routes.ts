import { folder, type Flow, type Later } from '../../navigation/flow'
import type { PaymentScreenParams } from '../../payments/descriptor'

export type PaymentRoutes = {
  PaymentScreen: PaymentScreenParams
  PaymentSummary: Later
  Merchant: Later
  QRReader: Later
  Offers: Later
  CashInStackScreen: Later
  CashOutStackScreen: Later
  CorporateSlackScreen: Later
}

export const payments: Flow<PaymentRoutes> = {
  load: folder('Payments'),
  routes: {
    PaymentScreen: {},
    PaymentSummary: {},
    Merchant: {},
    QRReader: {},
    Offers: {},
    CashInStackScreen: {},
    CashOutStackScreen: {},
    CorporateSlackScreen: {},
  },
}
