import { defineArea, refuse, service, type Call } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { walletNumber } from '../state'
import type { TransactionCode } from '../tariff'
import { both, type Both } from '../texts'
import { billOfLine, settleBill, type Bill } from './billInquiries'

type Details = { party: string; place: Both | string; promoCode: string }

/** Pays a sum that includes the fee. */
function payWhole(call: Call, code: TransactionCode, sum: string, settled: Bill, details: Details) {
  const total = toFils(sum)
  const { fee, share } = call.state.tariff[code]
  const amount = Math.round(((total - fee) * 1000) / (1000 + share))
  if (amount <= 0) refuse(both('This is less than the fee.', 'المبلغ أقل من الرسوم.'))
  const sent = pay(call, { code, amount, fee: total - amount, ...details })
  settleBill(call.state, settled, amount)
  return { TransactionReference: sent.reference }
}

const billers: Record<string, { name: Both; code: TransactionCode }> = {
  1001: { name: both('Talabat', 'طلبات'), code: 'billNetwork' },
  1002: { name: both('Aqaba Container Terminal', 'محطة حاويات العقبة'), code: '216' },
  1003: { name: both('Aqaba Container Terminal', 'محطة حاويات العقبة'), code: '216' },
  1004: { name: both('Agricultural Engineers', 'المهندسون الزراعيون'), code: '217' },
}

/** Payments of postpaid bills. */
export default defineArea({
  private: {
    RudazaPostpaidWithPromo: service('TL', 'Amount BParty PromoCode MSGGUID {Password}', (call) => {
      const { Amount, BParty, PromoCode } = call.params
      const party = walletNumber(BParty)
      const line = { party, place: both('Voza', 'قيلو'), promoCode: PromoCode }
      return payWhole(call, '102', Amount, billOfLine(party), line)
    }),

    eFawateercomPostpaidPayment: service(
      'TL',
      'BillerCode BillingNo DueAmt PaidAmt PromoCode ServiceType MSGGUID {PIN}',
      (call) => {
        const { BillerCode, BillingNo, PaidAmt, PromoCode } = call.params
        const biller = call.state.bills.billers.find(({ code }) => code === BillerCode)
        if (!biller) return refuse(both('There is no such biller.', 'لا يوجد مثل هذا المفوتر.'))
        const bill = { party: BillingNo, place: biller.name, promoCode: PromoCode }
        return payWhole(call, 'billNetwork', PaidAmt, call.params, bill)
      },
    ),

    VQBillPostpaidPayment: service(
      'TL',
      'BillerCode=1001|1002|1003|1004 BillingNo DueAmt Name? InqRefNo PaidAmt PromoCode ServiceType MSGGUID IsNewVersion=true {PIN}',
      (call) => {
        const { BillerCode, BillingNo, PaidAmt, PromoCode } = call.params
        const { name, code } = billers[BillerCode]!
        const bill = { party: BillingNo, place: name, promoCode: PromoCode }
        if (code === 'billNetwork') return payWhole(call, code, PaidAmt, call.params, bill)
        // For the other billers the fee is added to the amount.
        const sent = pay(call, { code, amount: toFils(PaidAmt), ...bill })
        settleBill(call.state, call.params, toFils(PaidAmt))
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
