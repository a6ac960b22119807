import type { Answer } from '../services/core/answer'
import type { Favourite } from '../services/favourites'
import type { Quote } from '../services/payments/fees'
import type { PopupMessage } from '../shared/components/popups/MessageProvider'
import type { Fils } from '../utils/amounts'
import { receiverOf } from '../utils/mobileNumbers'
import type { PaymentOf, PaymentType, SummaryRow } from './descriptor'

/** A payment as the holder authorised it. A retry after a lost answer sends it unchanged. */
export type Order<Priced extends Quote = Quote> = {
  quote: Priced
  /** The sum that leaves the wallet, with the amount as the holder edited it. */
  total: Fils
  promoCode: string
  messageId: string
  /** Empty after a biometric check, unless the type needs it: the middleware then uses the PIN that it knows. */
  pin: string
}

export type Identity = readonly (string | Fils | undefined)[]

/** How one type of payment is carried out. */
export type Rules<Type extends PaymentType = PaymentType, Priced extends Quote = Quote> = {
  /**
   * The values by which two payments are told apart: codes, ids, numbers and whole fils, never a date or
   * a translated text. Payments with equal values are the same one, also after a restart.
   */
  identity(payment: PaymentOf<Type>): Identity
  /** Gets the price from the middleware, or from the payment itself. `isPaying`: right before paying. */
  quote(
    payment: PaymentOf<Type>,
    promoCode: string,
    isPaying?: boolean,
  ): Answer<Priced> | Promise<Answer<Priced>>
  /** The rows of the summary above the amounts. */
  rows(payment: PaymentOf<Type>, quote: Priced): SummaryRow[]
  /** Whether the payment can still be made. Not asked before a retry, since the first try may have paid the bill. */
  check?(payment: PaymentOf<Type>): Promise<Answer>
  /** Sends the payment. Missing if the middleware has no service for this type, which then can't be paid. */
  pay?(payment: PaymentOf<Type>, order: Order<Priced>): Promise<Answer>
  /** Whether the same request can be sent again without moving money twice, such as because it has a message id. */
  isIdempotent?(payment: PaymentOf<Type>): boolean
  /** No service checks the promo code beforehand: only the payment shows whether it is valid. */
  isCodeUnpriced?(payment: PaymentOf<Type>): boolean
  /** Requests a code for a cash deposit or withdrawal, which moves no money by itself. */
  isRequest?: boolean
  /** How long a repeated request returns the same code, in milliseconds. */
  codeLifetime?: number
  /** The minimum and maximum amount without fees, if the holder may edit the amount. */
  bounds?(payment: PaymentOf<Type>): { lower?: Fils; upper?: Fils } | null
  /** What the total is for, if it doesn't go to the payee of the summary, or if there is none. */
  purpose?(payment: PaymentOf<Type>): string
  /** The payee as a favourite. `name` is the holder's own name for a bill. */
  favourite?(payment: PaymentOf<Type>, name: string): Favourite
  /** The holder must enter a name to save the payee as a favourite. */
  isNamed?: boolean
  /** A bill that its biller may still show as due for a while after it was paid. */
  mayStayDue?: boolean
  /** The request always has the PIN, after a biometric check the stored one. */
  needsPin?: boolean
  /** The total is compared with the balance before the holder authorises the payment. */
  needsBalance?: boolean
  /** Only fees are charged, so the summary shows no amount. */
  isFeeOnly?: boolean
  /** Returns money that the holder received. */
  isReturn?: boolean
  /** The success message shows the middleware's text instead of ours. */
  usesServerMessage?: boolean
  /** A line under the amounts. */
  notice?(): string
  /** Overrides parts of the message after a successful payment, such as to add a second button. */
  successMessage?(payment: PaymentOf<Type>): Partial<PopupMessage> & { text?: string }
  /** The holder may be asked to rate the app afterwards. */
  isRated?: boolean
  /** Opens the next screen after the success message, maybe days after `paidAt`. Default: home. */
  next?(data: unknown, payment: PaymentOf<Type>, quote: Priced, paidAt: number): void
}

/** The rules of several types. */
export type Family<Type extends PaymentType> = { [One in Type]: Rules<One> }

/** Types rules whose `quote` returns additional members, so that their other functions can read these. */
export const rulesOf = <Type extends PaymentType, Priced extends Quote = Quote>(
  rules: Rules<Type, Priced>,
) => rules as unknown as Rules<Type>

export const line = (title: string, value = ''): SummaryRow => ({ title, value, type: 'text' })
/** The row with the payee, shown above the others. */
export const payee = (title: string, value = ''): SummaryRow => ({
  ...line(title, value),
  isPayee: true,
})
/** The payee of a wallet payment: the name if known, and always the number in its local form. */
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

/** A price that is known without asking the middleware. */
export const priceOf = (amount: Fils, fees: Fils = 0, discount: Fils = 0): Quote => ({
  amount,
  fees,
  discount,
  total: amount + fees - discount,
  promoText: '',
})
