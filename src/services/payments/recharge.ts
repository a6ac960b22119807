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

/** Takes the PIN in its envelope, also from holders who were recognised by their phone. */
export const VQ_ActivateVozaCMSOffer = privateService('VQ_ActivateVozaCMSOffer', 'TL', [
  'SenderWalletNumber',
  'ReceiverWalletNumber',
  'ServiceId',
  'MsgGUID',
  'PromoCode',
  'Password',
])
