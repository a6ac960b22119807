import { ifGiven, refused, type Answer } from './core/answer'
import { privateService } from './core/defineService'
import { nonEmptyText, firstRow, or, orNull, record, rows, text } from './core/read'

/** The price of a Voza voucher in dinars, without and with tax. */
export const CalculateVozaTopup = privateService(
  'VQ_CalculateVozaTopup',
  'TL',
  ['ProductType', 'Amount'],
  firstRow(record({ Amount: nonEmptyText, AmountWithTax: nonEmptyText })),
)

const subscription = record({
  /** The name of the subscription. */
  MSType: or(text, ''),
  AmountWithTax: nonEmptyText,
  DiscountValue: or(text, ''),
  Fees: or(text, ''),
  PromoDesc: or(text, ''),
})
export type Subscription = ReturnType<typeof subscription>

const priceSubscription = privateService(
  'VQ_CalculateVozaMSAmount',
  'TL',
  ['PromoCode', 'BParty'],
  (data) => (Array.isArray(data) && data.length ? firstRow(subscription)(data) : null),
)
const POSTPAID =
  'This service is available only for prepaid line, the entered number is postpaid line.'

/** The current price of renewing the monthly subscription of a prepaid Voza line. */
export async function CalculateVozaMSAmount(
  ...line: Parameters<typeof priceSubscription>
): Promise<Answer<Subscription>> {
  const answer = ifGiven(await priceSubscription(...line))
  // For a postpaid line the server may send this message with a success code.
  return answer.outcome === 'done' && answer.message === POSTPAID ? refused(POSTPAID) : answer
}

const bundle = record({
  Quota: text,
  Validity: or(text, ''),
  /** In dinars. */
  Price: nonEmptyText,
  ServiceID: nonEmptyText,
})
export type EligibleBundle = ReturnType<typeof bundle>

const bundlesOf = privateService(
  'VQ_GetVozaEligibleCMSBundles',
  'T',
  ['SenderWalletNumber', 'ReceiverWalletNumber', 'LanguageID'],
  orNull(rows(bundle)),
  { success: 'data' },
)

/** The internet bundles that are available for a line. */
export const VQ_GetVozaEligibleCMSBundles = async (...lines: Parameters<typeof bundlesOf>) =>
  ifGiven(await bundlesOf(...lines))
