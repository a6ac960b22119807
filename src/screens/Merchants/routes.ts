import { loadScreens, type Flow } from '../../navigation/flow'
import type { QrCode } from '../../platform/qrReader/types'

export type PaymentRoutes = {
  /** `QRData` is the merchant's scanned code. Without it, the holder types the merchant's name. */
  Merchant: { QRData?: QrCode } | undefined
  /** `onScan` gets each code that is read, and has to close the reader. */
  QRReader: { onScan: (code: QrCode) => void }
}

export const payments: Flow<PaymentRoutes> = {
  load: loadScreens('Merchants'),
  routes: { Merchant: {}, QRReader: {} },
}
