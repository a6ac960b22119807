import { noticeOf } from './areas/notifications'
import { refuse, type Call } from './define'
import type { State, Transaction, Wallet } from './state'
import { both } from './texts'

type Entry = Pick<Transaction, 'kind' | 'amount'> & Partial<Transaction>

/**
 * Books money into a wallet (or, with an amount below zero, out of it), keeps it in the history and
 * tells the holder.
 */
export function book(state: State, wallet: Wallet, entry: Entry): Transaction {
  const transaction = {
    reference: String(++state.lastReference),
    at: new Date().toISOString(),
    fee: 0,
    party: '',
    place: '',
    note: '',
    ...entry,
  }
  wallet.balance += transaction.amount - transaction.fee
  wallet.transactions.unshift(transaction)
  wallet.notifications.unshift(noticeOf(transaction))
  return transaction
}

/**
 * Takes a payment of `amount` and `fee` fils from the signed-in holder; a receiver with a wallet
 * here gets the amount. Refuses an unauthorised call and an overdraft.
 */
export function pay(call: Call, payment: Entry, receiver?: Wallet): Transaction {
  const { state, wallet } = call
  const { amount, fee = 0 } = payment
  if (!call.authorised) refuse('A payment needs the PIN, or the flag that lets us supply it.')
  if (!(Number.isSafeInteger(amount) && amount > 0 && Number.isSafeInteger(fee) && fee >= 0))
    throw new RangeError('A payment is a positive number of fils')
  if (receiver === wallet)
    refuse(both("You can't send money to your own wallet.", 'لا يمكنك التحويل إلى محفظتك.'))
  if (amount + fee > wallet.balance)
    refuse(both('Your balance is not enough for this payment.', 'رصيدك لا يكفي لإتمام العملية.'))
  const sent = book(state, wallet, { party: receiver?.number, ...payment, amount: -amount })
  if (receiver) book(state, receiver, { ...sent, amount, fee: 0, party: wallet.number })
  return sent
}
