import type { Answer } from '../services/core/answer'
import type { Favourite } from '../services/favourites'
import type { Quote } from '../services/payments/fees'
import type { PopupMessage } from '../shared/components/popups/MessageProvider'
import type { Fils } from '../utils/amounts'
import { receiverOf } from '../utils/mobileNumbers'
import type { Payment, PaymentOf, PaymentType, SummaryRow } from './descriptor'

/** What the holder has authorised. It is sent again unchanged when its answer is lost. */
export type Order<Priced extends Quote = Quote> = {
  /** An earlier try got no answer: only the payment itself can say what became of it. */
  isAgain: boolean
  quote: Priced
  /** What leaves the wallet, after the holder has edited the amount. */
  total: Fils
  promoCode: string
  messageId: string
  /** Empty when the phone recognised the holder: then the middleware knows the PIN. */
  pin: string
}

export type Identity = readonly (string | Fils | undefined)[]

/** How one type of payment is carried out. */
export type Rules<Type extends PaymentType = PaymentType, Priced extends Quote = Quote> = {
  /**
   * What the middleware knows the payment by: codes, ids, numbers and whole fils, never a date or a
   * translated word. Two that have it in common are one and the same, also after a restart.
   */
  identity(payment: PaymentOf<Type>): Identity
  /** Asks what it costs, or says it where the payment knows. `before` is what it cost until now. */
  quote(
    payment: PaymentOf<Type>,
    promoCode: string,
    before?: Priced,
  ): Answer<Priced> | Promise<Answer<Priced>>
  /** What the summary says besides the amounts. */
  rows(payment: PaymentOf<Type>, quote: Priced): SummaryRow[]
  /** Left out while there is no service for it. */
  pay?(payment: PaymentOf<Type>, order: Order<Priced>): Promise<Answer>
  /** Whether the money moves once however often the payment is sent, as under a message id. */
  isSafeTwice?(payment: PaymentOf<Type>): boolean
  /**
   * Isn't sent with the promo code: the middleware charges what it has quoted last, to whichever page,
   * so it is asked once more right before.
   */
  isChargedAsQuoted?: boolean
  /** Nothing prices a promo code before the payment: only that tells whether it counts. */
  isCodeUnpriced?(payment: PaymentOf<Type>): boolean
  /** Asks for a code to bring or fetch cash with: it moves no money by itself. */
  isRequest?: boolean
  /** The least and the most that may be paid, without fees, where the holder may edit the amount. */
  bounds?(payment: PaymentOf<Type>): { lower?: Fils; upper?: Fils } | null
  /** The payee as a favourite. `name` is what the holder calls a bill. */
  favourite?(payment: PaymentOf<Type>, name: string): Favourite
  /** Its favourite needs a name. */
  isNamed?: boolean
  /** Is compared with the balance before the holder authorises it. */
  needsBalance?: boolean
  /** Costs its fee and nothing else. */
  isFeeOnly?: boolean
  /** Gives back what the holder had received. */
  isReturn?: boolean
  /** The middleware says itself what the holder reads when it is done. */
  isToldByServer?: boolean
  /** A line under the amounts. */
  notice?(): string
  /** What the message that it was paid says and offers besides. */
  thanks?(payment: PaymentOf<Type>): Partial<PopupMessage>
  /** The holder may be asked to rate the client after it. */
  isRated?: boolean
  /** Leads on when the holder has read that it was paid, which may be long after. Left out: home. */
  next?(data: unknown, payment: PaymentOf<Type>, quote: Priced, paidAt: number): void
}

/** The rules of the types that load together. */
export type Family<Type extends PaymentType> = { [One in Type]: Rules<One> }

export const isSame = (rules: Rules, one: Payment, other: Payment) =>
  one.paymentType === other.paymentType &&
  JSON.stringify(rules.identity(one)) === JSON.stringify(rules.identity(other))

/** Keeps what a type's quote has of its own known to its other rules. */
export const rulesOf = <Type extends PaymentType, Priced extends Quote = Quote>(
  rules: Rules<Type, Priced>,
) => rules as unknown as Rules<Type>

export const line = (title: string, value = ''): SummaryRow => ({ title, value, type: 'text' })
/** The line that says who is paid. */
export const payee = (title: string, value = ''): SummaryRow => ({
  ...line(title, value),
  isPayee: true,
})
/** Who is paid by wallet: by name where it is known, and always by the number in its local form. */
export const person = (numberTitle: string, number: string, nameTitle: string, name = '') =>
  name
    ? [payee(nameTitle, name), line(numberTitle, receiverOf(number))]
    : [payee(numberTitle, receiverOf(number))]
export const payeeOf = (rows: SummaryRow[]) => rows.find(({ isPayee }) => isPayee)?.value ?? ''
export const note = (title: string, value = ''): SummaryRow => ({
  title,
  value,
  type: 'description',
})

/** The price of what costs no more than the payment itself says. */
export const priceOf = (amount: Fils, fees: Fils = 0, discount: Fils = 0): Quote => ({
  amount,
  fees,
  discount,
  total: amount + fees - discount,
  promoText: '',
})
