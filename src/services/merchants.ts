import { privateService } from './core/defineService'
import { firstRow, or, othersText, record, text, type ReadBy } from './core/read'

const merchantOfCode = record({
  /** The service name that the payment is sent with. */
  serviceName: othersText,
  /** In dinars. */
  transactionAmount: or(text, ''),
  /** The id of the payment terminal. */
  TermianlID: or(text, ''),
  MerchChannel: or(text, ''),
  BillNumber: othersText,
})
export type MerchantOfCode = ReadBy<typeof merchantOfCode>

/** Decodes a merchant's QR code: the payee and the amount. */
export const DecodeMerchantQR = privateService(
  'VQ_DecodeMerchQRPOST',
  'TL',
  ['QRCode'],
  firstRow(merchantOfCode),
)
