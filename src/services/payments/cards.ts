import { privateService } from '../core/defineService'

/** Repays a credit card. */
export const CreditCardMakePayment = privateService('VQ_CC_MakePaymnet', 'TLN', [
  'Amount',
  'CardNumber',
  'ExpDate',
  'MSGGUID',
])

/** Orders a prepaid card, sticker or bracelet, or a new one in its place. */
export const VQ_AddEditPrepaidCard = privateService('VQ_RequestNewPrepaidCardPOST', 'TLN', [
  'address',
  'addressDetails',
  'cardColor',
  'cardSize',
  'cardType',
  'city',
  'deliveryDate',
  'entryDate',
  'payMethod',
  'requestType',
  'CardNumber',
])
