import { folder, type Flow } from '../../navigation/flow'
import type { QrCode } from '../../platform/qrReader/types'

export type PaymentRoutes = {
  /** `QRData` is a merchant's code; without one the merchant is typed. */
  Merchant: { QRData?: QrCode } | undefined
  /** `onScan` receives each code that is read. The screen that opened the reader closes it. */
  QRReader: { onScan: (code: QrCode) => void }
}

export const payments: Flow<PaymentRoutes> = {
  load: folder('Merchants'),
  routes: { Merchant: {}, QRReader: {} },
}
