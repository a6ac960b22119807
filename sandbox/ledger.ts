import { noticeOf } from './areas/notifications'
import { breach, refuse, type Call } from './define'
import { kinds, type Kind } from './kinds'
import type { State, Transaction, Wallet } from './state'
import { checkLimits, priceOf, type Quote, type TransactionCode } from './tariff'
import { both } from './texts'

type Details = Partial<
  Pick<Transaction, 'party' | 'place' | 'card' | 'merchantGroup' | 'note' | 'fee' | 'discount'>
>

/** How to take back what the present service has booked. Services never wait, so there is one. */
let booked: (() => void)[] = []

/** Does a service's work. If it fails, what it has booked is taken back. */
export function settle<Result>(work: () => Result): Result {
  booked = []
  try {
    return work()
  } catch (error) {
    for (const takeBack of booked.toReversed()) takeBack()
    throw error
  }
}

/**
 * Books money into a wallet (or, with an amount below zero, out of it), keeps it in the history and
 * tells the holder.
 */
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
  booked.push(() => {
    wallet.balance -= change
    wallet.transactions = wallet.transactions.filter((row) => row !== transaction)
    wallet.notifications = wallet.notifications.filter((row) => row !== notice)
  })
  return transaction
}

/** Whether money may leave or reach a wallet. */
const isOpen = ({ status, profile, isStopped, barredFor }: Wallet) =>
  status === 'active' && profile === 'Full' && !isStopped && !barredFor

/**
 * What the holder was shown for this payment. Some payments don't name the promo code that their
 * quote had; one that does is priced by it.
 */
function quoted({ state, wallet }: Call, { code, amount, promoCode }: Payment): Quote {
  const last = wallet.quotes[code]
  const isShown = last?.amount === amount && (promoCode ?? last.promoCode) === last.promoCode
  return isShown ? last : priceOf(state, code, amount, promoCode)
}

type Payment = Omit<Details, 'discount'> & {
  code: TransactionCode
  /** In fils, without the fee. */
  amount: number
  /** As the request names it. Left out where the service has no such member. */
  promoCode?: string
}

/**
 * What a payment from the signed-in holder costs, at the price that was quoted. Refuses a call without
 * PIN, a wallet that may not pay or receive, what goes beyond the limits, and an overdraft. `fee`
 * stands for a fee that isn't the tariff's.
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
  const { discount, ...quote } = quoted(call, payment)
  const fee = payment.fee ?? quote.fee
  const total = amount + fee - discount
  if (!(amount >= 0 && fee >= 0 && amount + fee > 0))
    throw new RangeError('A payment is more than nothing')
  checkLimits(state, wallet, code, amount)
  if (total > wallet.balance)
    refuse(both('Your balance is not enough for this payment.', 'رصيدك لا يكفي لإتمام العملية.'))
  return { fee, discount }
}

/** Takes a payment from the signed-in holder; a receiver with a wallet here gets the amount. */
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

/** Gives a payment back with all that it cost, once. */
export function giveBack(state: State, wallet: Wallet, payment: Transaction) {
  if (payment.isReturned)
    refuse(both('This was returned already.', 'تم استرجاع هذا المبلغ من قبل.'))
  payment.isReturned = true
  booked.push(() => {
    payment.isReturned = false
  })
  const { amount, fee, discount, party, place } = payment
  return book(state, wallet, { kind: 'Refund', amount: fee - amount - discount, party, place })
}
