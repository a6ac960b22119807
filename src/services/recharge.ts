import { refused, type Answer } from './core/answer'
import { privateService } from './core/defineService'
import { nonEmptyText, firstRow, or, record, rows, text } from './core/read'

/** What a voucher of ours costs, in dinars: its face value, and with the tax. */
export const CalculateVozaTopup = privateService(
  'VQ_CalculateVozaTopup',
  'TL',
  ['ProductType', 'Amount'],
  firstRow(record({ Amount: nonEmptyText, AmountWithTax: nonEmptyText })),
)

const subscription = record({
  /** What the subscription is called. */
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

/** The monthly subscription of a prepaid line of ours, as it would be renewed now. */
export async function CalculateVozaMSAmount(
  ...line: Parameters<typeof priceSubscription>
): Promise<Answer<Subscription>> {
  const answer = await priceSubscription(...line)
  if (answer.outcome !== 'done') return answer
  // A postpaid line may be turned down in an answer that says yes.
  if (answer.message === POSTPAID) return refused(POSTPAID)
  return answer.data ? { ...answer, data: answer.data } : refused()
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
  or(rows(bundle), null),
)

/** The internet bundles that a line may get. An answer without a list is a refusal. */
export async function VQ_GetVozaEligibleCMSBundles(
  ...lines: Parameters<typeof bundlesOf>
): Promise<Answer<EligibleBundle[]>> {
  const answer = await bundlesOf(...lines)
  if (answer.outcome !== 'done') return answer
  return answer.data ? { ...answer, data: answer.data } : refused(answer.message)
}
