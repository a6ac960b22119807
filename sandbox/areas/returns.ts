import { breach, defineArea, refuse, service } from '../define'
import { pay } from '../ledger'
import { dinars } from '../money'
import { findWallet, type State, type Transaction, type Wallet } from '../state'
import { both } from '../texts'
import { quote } from './fees'

const reasons = [
  both('Unknown sender', 'مرسل غير معروف'),
  both('Unknown payment from a known sender', 'دفعة غير معروفة من مرسل معروف'),
  both('Paid twice', 'دُفعت مرتين'),
  both('Wrong amount', 'مبلغ غير صحيح'),
]

/** Whether the holder can return a payment to its sender. */
export const isReturnable = (state: State, { kind, amount, party, isReturned }: Transaction) =>
  kind === 'Money Transfer' && amount > 0 && !isReturned && !!findWallet(state, party)

/** Finds a payment that the holder received, and refuses the call if it was returned already. */
function findReceived({ transactions }: Wallet, reference: string) {
  const received = transactions.find((row) => row.reference === reference && row.amount > 0)
  if (!received) return refuse(both('There is no such transaction.', 'لا توجد مثل هذه الحركة.'))
  if (received.isReturned)
    refuse(both('This was returned already.', 'تم استرجاع هذا المبلغ من قبل.'))
  return received
}

/** Returns payments to their senders. */
export default defineArea({
  private: {
    VQ_GetReasonReturnPay: service(
      'T',
      'LanguageID',
      () => reasons.map((Description, index) => ({ Code: String(index + 1), Description })),
      { success: 'one' },
    ),

    VQ_CalcTransFeesReturn: service(
      'TL',
      'Amount RefId BParty Transaction=315 rcvParticipantID',
      (call) => {
        const { Amount, RefId, Transaction } = call.params
        const { amount, fee, total, promoText } = quote(call, Transaction, Amount)
        if (findReceived(call.wallet, RefId).amount !== amount)
          breach('A payment is returned whole')
        return {
          Amount: dinars(amount),
          Fees: fee ? dinars(fee) : undefined,
          AmountFees: dinars(total),
          PromoDesc: promoText || undefined,
        }
      },
      { success: 'one' },
    ),

    VQ_ReturnPayment: service('TL', 'ReasonId TrxId {PIN}', (call) => {
      const received = findReceived(call.wallet, call.params.TrxId)
      const { amount, party, place } = received
      const sender = findWallet(call.state, party)
      const sent = pay(call, { code: '315', amount, party, place }, sender)
      received.isReturned = true
      return { TransactionReference: sent.reference }
    }),
  },
})
