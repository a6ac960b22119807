import { privateService } from '../core/defineService'
import { nothing } from '../core/read'

/** Pays a merchant by QR code. */
export const MerchPaymentByQRPOST = privateService('VQ_MerchPaymentByQRPOST', 'TLN', [
  'MerchServiceName',
  'Amount',
  'Comments',
  'TerminalUserID',
  'MerchChannel',
  'RefernceNumber',
  'MSGGUID',
])

/** Pays a merchant by name. */
export const RudazaMerchantPayment = privateService('RudazaMerchantPayment', 'TLP', [
  'Amount',
  'BParty',
  'Notes',
  'TrxPurpose?',
  'rcvParticipantID',
])

/** Returns a payment to its sender. */
export const VQMW_ReturnPayment = privateService('VQ_ReturnPayment', 'TLN', ['ReasonId', 'TrxId'])

export const RudazaDonationPayment = privateService('RudazaDonationPayment', 'TLU', [
  'Amount',
  'DonationServiceName',
  'Notes',
  'rcvParticipantID',
  'TrxPurpose?',
  'MSGGUID',
])

export const CheckVoucherStock = privateService(
  'VQ_MRCheckStockPOST',
  'TL',
  ['DenominationID'],
  nothing,
  { success: 'one' },
)

export const MRPurchaseWithPromo = privateService('VQ_MRPurchaseWithPromo', 'TLP', [
  'DenominationID',
  'Email',
  'Is_gift',
  'Note',
  'Quantity',
  'Rec_Email',
  'Rec_MSDIN',
  'Rec_Name',
  'Voucher_final_Price',
  'PromoCode',
  'MSGGUID',
])
