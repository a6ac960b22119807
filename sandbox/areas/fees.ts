import { breach, defineArea, service, type Call } from '../define'
import { dinars, toFils } from '../money'
import { checkLimits, isPriced, priceOf, type Quote } from '../tariff'
import { findMerchant } from './merchants'
import { findReceiver } from './transfers'

/** Calculates the price of a payment and stores it, so that its promo code counts when the payment is made. */
export function quote({ state, wallet }: Call, code: string, sum: string, promoCode = '') {
  if (!isPriced(state, code)) return breach(`There is no transaction code "${code}"`)
  const amount = state.tariff[code].isFeeOnly ? 0 : toFils(sum)
  checkLimits(state, wallet, code, amount)
  return (wallet.quotes[code] = priceOf(state, code, amount, promoCode))
}

/** The members of a price that are left out when they are nothing. */
const extras = ({ fee, discount }: Quote) => ({
  Fees: fee ? dinars(fee) : undefined,
  DiscountValue: discount ? dinars(discount) : undefined,
})

export default defineArea({
  private: {
    CalcTransFeesWithPromo: service(
      'T',
      'Amount BParty ItemID PromoCode TransID TrxPurpose rcvParticipantID LanguageID',
      (call) => {
        const { Amount, BParty, PromoCode, TransID, rcvParticipantID } = call.params
        const isTransfer = TransID === '205'
        const receiver = isTransfer && findReceiver(call.state, BParty, rcvParticipantID)
        if (TransID === '206') findMerchant(call.state, BParty, rcvParticipantID)
        const price = quote(call, TransID, Amount, PromoCode)
        // Here the client only asks whether the bill can be paid.
        if (TransID === '102') return null
        const hasTotal = !['216', '217'].includes(TransID)
        return {
          Amount: price.amount / 1000,
          ...extras(price),
          FinalAmount: hasTotal ? dinars(price.total) : undefined,
          PromoDesc: price.promoText || undefined,
          RCVFullNameEN: receiver ? receiver.fullName.english : undefined,
        }
      },
    ),

    CalculateTransactionFees: service(
      'T',
      'Amount BParty Transaction rcvParticipantID TrxPurpose LanguageID',
      (call) => {
        const price = quote(call, call.params.Transaction, call.params.Amount)
        return {
          Amount: price.amount / 1000,
          ...extras(price),
          AmountFees: dinars(price.total),
        }
      },
      { success: 'one' },
    ),
  },
})
