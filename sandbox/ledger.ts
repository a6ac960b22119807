import { noticeOf } from './areas/notifications'
import { breach, refuse, type Call } from './define'
import { kinds, type Kind } from './kinds'
import type { State, Transaction, Wallet } from './state'
import { checkLimits, priceOf, type Quote, type TransactionCode } from './tariff'
import { both } from './texts'

type Details = Partial<
  Pick<Transaction, 'party' | 'place' | 'card' | 'merchantGroup' | 'note' | 'fee' | 'discount'>
>

/** Functions that undo the bookings of the current call. One list is enough, since handlers are synchronous. */
let undoSteps: (() => void)[] = []

/** Runs a handler, and undoes its bookings if it throws. */
export function withRollback<Result>(work: () => Result): Result {
  undoSteps = []
  try {
    return work()
  } catch (error) {
    for (const undo of undoSteps.toReversed()) undo()
    throw error
  }
}

/** Books an amount into a wallet, or out of it if it is negative. Adds it to the history and the inbox. */
export function book(
  state: State,
  wallet: Wallet,
  entry: Details & { kind: Kind; amount: number },
): Transaction {
  const { amount, fee = 0, discount = 0 } = entry
  const change = amount - fee + discount
  if (![amount, fee, discount].every(Number.isSafeInteger))
    throw new RangeError('Money is counted in whole fils')
  const transaction: Transaction = {
    reference: String(++state.lastReference),
    at: new Date().toISOString(),
    category: kinds[entry.kind].category,
    party: '',
    place: '',
    card: '',
    merchantGroup: '',
    note: '',
    isReturned: false,
    ...entry,
    fee,
    discount,
    balanceAfter: wallet.balance + change,
  }
  const notice = noticeOf(transaction)
  wallet.balance += change
  wallet.transactions.unshift(transaction)
  wallet.notifications.unshift(notice)
  undoSteps.push(() => {
    wallet.balance -= change
    wallet.transactions = wallet.transactions.filter((row) => row !== transaction)
    wallet.notifications = wallet.notifications.filter((row) => row !== notice)
  })
  return transaction
}

/** Whether a wallet may pay and receive money. */
const isOpen = ({ status, profile, isStopped, barredFor }: Wallet) =>
  status === 'active' && profile === 'Full' && !isStopped && !barredFor

/**
 * The price at this moment. Some services are not sent the promo code: there the one of the last quote counts,
 * if that was for the same amount.
 */
export function priceNow({ state, wallet }: Call, { code, amount, promoCode }: Payment): Quote {
  const last = wallet.quotes[code]
  const quotedCode = last?.amount === amount ? last.promoCode : ''
  return priceOf(state, code, amount, promoCode ?? quotedCode)
}

type Payment = Omit<Details, 'discount'> & {
  code: TransactionCode
  /** In fils, without the fee. */
  amount: number
  /** The promo code in the request. Undefined if the service has no such parameter. */
  promoCode?: string
}

/**
 * Returns fee and discount of a payment by the signed-in holder. Refuses calls without a PIN,
 * wallets that may not pay or receive, amounts beyond the limits, and overdrafts. `fee` overrides the fee of
 * the tariff.
 */
export function checkPayment(call: Call, payment: Payment, receiver?: Wallet) {
  const { state, wallet } = call
  const { code, amount } = payment
  if (!call.authorised) breach('A payment needs the PIN, or the flag that lets us supply it')
  if (!isOpen(wallet)) refuse(both("Your wallet can't pay yet.", 'لا يمكن لمحفظتك الدفع بعد.'))
  if (receiver === wallet)
    refuse(both("You can't send money to your own wallet.", 'لا يمكنك التحويل إلى محفظتك.'))
  if (receiver && !isOpen(receiver))
    refuse(both("This wallet can't receive money.", 'لا يمكن لهذه المحفظة استلام الأموال.'))
  const { discount, ...quote } = priceNow(call, payment)
  const fee = payment.fee ?? quote.fee
  const total = amount + fee - discount
  if (!(amount >= 0 && fee >= 0 && amount + fee > 0))
    throw new RangeError('A payment is more than nothing')
  checkLimits(state, wallet, code, amount)
  if (total > wallet.balance)
    refuse(both('Your balance is not enough for this payment.', 'رصيدك لا يكفي لإتمام العملية.'))
  return { fee, discount }
}

/** Books a payment by the signed-in holder. If the receiver has a wallet here, it gets the amount. */
export function pay(call: Call, payment: Payment, receiver?: Wallet): Transaction {
  const { state, wallet } = call
  const { code, amount, promoCode: _, ...details } = payment
  const { fee, discount } = checkPayment(call, payment, receiver)
  const { kind } = state.tariff[code]
  const party = details.party ?? receiver?.number
  const sent = book(state, wallet, { ...details, kind, party, amount: -amount, fee, discount })
  if (receiver) book(state, receiver, { kind, amount, party: wallet.number, note: details.note })
  delete wallet.quotes[code]
  return sent
}

/** Refunds a payment with its fee. A second refund is refused. */
export function refund(state: State, wallet: Wallet, payment: Transaction) {
  if (payment.isReturned)
    refuse(both('This was returned already.', 'تم استرجاع هذا المبلغ من قبل.'))
  payment.isReturned = true
  undoSteps.push(() => {
    payment.isReturned = false
  })
  const { amount, fee, discount, party, place } = payment
  return book(state, wallet, { kind: 'Refund', amount: fee - amount - discount, party, place })
}
