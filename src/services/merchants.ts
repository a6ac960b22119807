import { privateService } from './core/defineService'
import { firstRow, or, record, text, type ReadBy } from './core/read'

const merchantOfCode = record({
  /** The name that the payment goes by. */
  serviceName: or(text, ''),
  /** In dinars. */
  transactionAmount: or(text, ''),
  /** The till. */
  TermianlID: or(text, ''),
  MerchChannel: or(text, ''),
  BillNumber: or(text, ''),
})
export type MerchantOfCode = ReadBy<typeof merchantOfCode>

/** Whom a merchant's QR code pays, and how much. */
export const DecodeMerchantQR = privateService(
  'VQ_DecodeMerchQRPOST',
  'TL',
  ['QRCode'],
  firstRow(merchantOfCode),
)
