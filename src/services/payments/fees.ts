import type { Fils } from '../../utils/amounts'
import { codeOf } from '../../utils/codeOf'
import { privateService } from '../core/defineService'
import {
  fils,
  mapped,
  nothing,
  or,
  othersText,
  record,
  text,
  Unreadable,
  type Read,
} from '../core/read'

/** The transaction types of the middleware. Only the number before "=>" is sent. */
export type TransactionTypeCode =
  | '102=>payRudaza'
  | '200=>Topup'
  | '201=>QRPayment'
  | '202=>OTPCashIN'
  | '203=>OTPCashOutATM'
  | '204=>OTPCashOutAgent'
  | '205=>TransferMoneyIndividual'
  | '206=>MerchantPayment'
  | '207=>Donation'
  | '208=>DigitalVoucher'
  | '216=>ACTBills'
  | '217=>AgriculturalEng'
  | '300=>IR'
  | '302=>IBAN'
  | '304=>CardIssuance'
  | '305=>CardReplace'
  | '306=>CardRenew'
  | '307=>StickerIssuance'
  | '308=>StickerReplace'
  | '309=>StickerRenew'
  | '310=>BraceletIssuance'
  | '311=>BraceletReplace'
  | '312=>BraceletRenew'

/** The price of a payment. */
export type Quote = {
  amount: Fils
  fees: Fils
  /** The discount of the promo code. */
  discount: Fils
  /** The total that is taken from the wallet. */
  total: Fils
  promoText: string
  /** The name of a transfer's receiver. */
  payeeName?: string
}

const quote: Read<Quote> = mapped(
  record({
    Amount: or(fils, null),
    Fees: or(fils, 0),
    DiscountValue: or(fils, 0),
    FinalAmount: or(fils, null),
    AmountFees: or(fils, null),
    PromoDesc: or(text, ''),
    RCVFullNameEN: othersText,
  }),
  ({ Amount, Fees: fees, DiscountValue: discount, ...data }) => {
    // The prices of some bills have no total, and others no amount: each follows from the rest.
    const total = data.FinalAmount ?? data.AmountFees ?? (Amount ?? NaN) + fees - discount
    // The holder must not confirm an unknown sum.
    if (Number.isNaN(total)) throw new Unreadable('no price')
    return {
      amount: Amount ?? total - fees + discount,
      fees,
      discount,
      total,
      promoText: data.PromoDesc,
      payeeName: data.RCVFullNameEN,
    }
  },
)

/** The default participant, for payments that name no other. */
const OWN_PARTICIPANT = 'ZAVADIV0'

type Asked = {
  Amount: string
  BParty?: string
  ItemID?: string
  PromoCode?: string
  TrxPurpose?: string
  rcvParticipantID?: string
}

function feesWithPromo<Data>(read: Read<Data>, success?: 'one') {
  const call = privateService(
    'CalcTransFeesWithPromo',
    'T',
    [
      'Amount',
      'BParty',
      'ItemID',
      'PromoCode',
      'TransID',
      'TrxPurpose',
      'rcvParticipantID',
      'LanguageID',
    ],
    read,
    { success },
  )
  return (
    code: TransactionTypeCode,
    {
      Amount,
      BParty = '',
      ItemID = '',
      PromoCode = '',
      TrxPurpose = '',
      rcvParticipantID = OWN_PARTICIPANT,
    }: Asked,
  ) =>
    call({
      Amount,
      BParty,
      ItemID,
      PromoCode,
      TransID: codeOf(code),
      TrxPurpose,
      rcvParticipantID,
    })
}

export const CalcTransFeesWithPromo = feesWithPromo(quote, 'one')
/** The price of paying a merchant, which counts with any code above 0. */
export const CalcMerchantFees = feesWithPromo(quote)
/** Tells whether a bill of the operator's lines can be paid. The reply may have no price. */
export const CheckOperatorBill = feesWithPromo(nothing)

const withoutPromo = privateService(
  'CalculateTransactionFees',
  'T',
  ['Amount', 'BParty', 'Transaction', 'rcvParticipantID', 'TrxPurpose', 'LanguageID'],
  quote,
  { success: 'one' },
)
export const CalculateTransactionFees = (code: TransactionTypeCode, Amount: string) =>
  withoutPromo({
    Amount,
    BParty: '',
    Transaction: codeOf(code),
    rcvParticipantID: OWN_PARTICIPANT,
    TrxPurpose: '',
  })

/** The amount that is refunded when a payment is returned. */
export const CalcTransFeesReturn = privateService(
  'VQ_CalcTransFeesReturn',
  'TL',
  ['Amount', 'RefId', 'BParty', 'Transaction', 'rcvParticipantID'],
  quote,
  { success: 'one' },
)
