import { privateService } from '../core/defineService'

/** Repays a credit card. */
export const CreditCardMakePayment = privateService('VQ_CC_MakePaymnet', 'TLN', [
  'Amount',
  'CardNumber',
  'ExpDate',
  'MSGGUID',
])

/** Orders a new or replacement prepaid card, sticker or bracelet. */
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
