import { breach, defineArea, service, type Call } from '../define'
import { dinars, toFils } from '../money'
import { checkLimits, isPriced, priceOf } from '../tariff'
import { findMerchant } from './merchants'
import { findReceiver } from './transfers'

/** Calculates the price of a payment and stores it, so that the payment costs what the holder was shown. */
export function quote({ state, wallet }: Call, code: string, sum: string, promoCode = '') {
  if (!isPriced(state, code)) return breach(`There is no transaction code "${code}"`)
  const amount = state.tariff[code].isFeeOnly ? 0 : toFils(sum)
  checkLimits(state, wallet, code, amount)
  return (wallet.quotes[code] = priceOf(state, code, amount, promoCode))
}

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
        const { amount, fee, discount, total, promoText } = quote(call, TransID, Amount, PromoCode)
        return {
          Amount: amount / 1000,
          Fees: dinars(fee),
          DiscountValue: dinars(discount),
          FinalAmount: dinars(total),
          PromoDesc: promoText,
          RCVFullNameEN: receiver ? receiver.fullName.english : '',
        }
      },
    ),

    CalculateTransactionFees: service(
      'T',
      'Amount BParty Transaction rcvParticipantID TrxPurpose LanguageID',
      (call) => {
        const { amount, fee, discount, total } = quote(
          call,
          call.params.Transaction,
          call.params.Amount,
        )
        return {
          Amount: amount / 1000,
          Fees: dinars(fee),
          DiscountValue: dinars(discount),
          AmountFees: dinars(total),
        }
      },
    ),
  },
})
