import { folder, type Flow, type Later } from '../../navigation/flow'
import type { QrCode } from '../../platform/qrReader/types'
import type { PaymentScreenParams } from '../../payments/descriptor'

export type PaymentRoutes = {
  PaymentScreen: PaymentScreenParams
  PaymentSummary: Later
  /** `QRData` is a merchant's code; without one the merchant is typed. */
  Merchant: { QRData?: QrCode } | undefined
  /** `onScan` receives each code that is read. Whoever opened the reader closes it. */
  QRReader: { onScan: (code: QrCode) => void }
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
