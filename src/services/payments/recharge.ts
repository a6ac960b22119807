import { privateService } from '../core/defineService'

/** Tops up one of the operator's own lines. */
export const VozaTopUpWithPromo = privateService('RudazaTopUPWithPromo', 'TLP', [
  'Amount',
  'BParty',
  'VoucherType',
  'PromoCode',
  'MSGGUID',
])

export const MSRechargeWithPromoCode = privateService('VQ_MSRechargeWithPromoCode', 'TLP', [
  'BParty',
  'PromoCode',
  'MSGGUID',
])

/**
 * This service takes the PIN as a parameter, even when the holder has confirmed the payment with
 * biometrics.
 */
export const VQ_ActivateVozaCMSOffer = privateService('VQ_ActivateVozaCMSOffer', 'TL', [
  'SenderWalletNumber',
  'ReceiverWalletNumber',
  'ServiceId',
  'MsgGUID',
  'PromoCode',
  'Password',
])
