import { privateService } from '../core/defineService'
import { fils, mapped, or, record, text, optionalText, type ReadBy } from '../core/read'

/** Validates a remittance before it is sent. The confirmation refers to the `RefID` of the reply. */
export const IRValidateTRX = privateService(
  'VQ_IR_ValidateTRX',
  'TL',
  [
    'AddRecpient',
    'CityCode',
    'DelvrySrvCode',
    'Des_Country_iso_code',
    'Des_currency_iso_code',
    'PromoCode',
    'RecieverData',
    'Recipient_Relationship',
    'Send_Amount',
    'StateCode',
    'TemplateID',
    'WUNumber',
    'reason_for_sending',
    'receiver_CountryIsoCode',
    'receiver_CountryName',
    'receiver_Mid_name',
    'receiver_first_name',
    'receiver_last_name',
  ],
  mapped(
    record({
      RefID: text,
      RecievedAmount: or(text, ''),
      Fee: or(fils, 0),
      TotalAmount: fils,
      PromoDesc: or(text, ''),
    }),
    (data) => ({
      reference: data.RefID,
      received: data.RecievedAmount,
      fees: data.Fee,
      total: data.TotalAmount,
      promoText: data.PromoDesc,
    }),
  ),
  { success: 'one' },
)

const confirmed = record({
  MTCN: optionalText,
  Refrence: optionalText,
  SenderName: optionalText,
  TotalEarnedPoint: optionalText,
})
export type ConfirmedRemittance = ReadBy<typeof confirmed>

/**
 * Sends the money. The reply has data for the receipt, and may be unreadable: the money was sent
 * all the same.
 */
export const IRConfirmRemitance = privateService(
  'VQ_IR_ConfirmRemitance',
  'TLN',
  ['RefID', 'PromoCode', 'MSGGUID'],
  or(confirmed, undefined),
)
