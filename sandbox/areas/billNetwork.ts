import { breach, defineArea, refuse, reply, service } from '../define'
import { pay } from '../ledger'
import { dinars, toFils } from '../money'
import type { State } from '../state'
import { priceOf } from '../tariff'
import { both, type Both } from '../texts'

type Validation = {
  BillerCode: string
  BillingNo: string
  PrepaidCat: string
  ServiceType: string
  /** In fils, without the fee. */
  amount: number
}

declare module '../state' {
  interface State {
    /** Validated prepaid services, by the code that their payment must contain. */
    validations: Record<string, Validation>
  }
}

/** The price in fils and the seller of one option of a prepaid service. */
function findOption({ bills, topups }: State, billerCode: string, identifier: string) {
  const isAsked = (option: { identifier: string }) => option.identifier === identifier
  const operator = [...topups.orange, ...topups.umniah]
    .filter(({ code }) => code === billerCode)
    .flatMap(({ servicesOptions, serviceName }) =>
      servicesOptions.filter(isAsked).map(({ price }) => ({ price, place: serviceName })),
    )
  const biller = bills.options
    .filter(isAsked)
    .flatMap(({ price, billerServices }) =>
      (billerServices[0]?.billers ?? [])
        .filter(({ code }) => code === billerCode)
        .map(({ name }) => ({ price, place: name })),
    )
  return [...operator, ...biller][0]
}

const wrongNumber: Both = both(
  'This number is not known to the biller.',
  'هذا الرقم غير معروف لدى المفوتر.',
)

/** Prepaid services and donations of the national bill network. */
export default defineArea({
  seed: () => ({ validations: {} }),

  private: {
    eFawateercomPrepaidValidation: service(
      'TL',
      '~ BillerCode BillingNo DueAmount PrepaidCat ServiceType',
      ({ state, params }) => {
        const { BillerCode, BillingNo, DueAmount, PrepaidCat, ServiceType } = params
        if (!BillingNo && ServiceType !== 'Donation') refuse(wrongNumber)
        // A service without options is identified by its own name, and the holder chooses the amount.
        const option = findOption(state, BillerCode, PrepaidCat || ServiceType)
        const amount = option?.price ?? toFils(DueAmount)
        const { fee, total } = priceOf(state, 'billNetwork', amount)
        const code = String(++state.lastReference)
        state.validations[code] = { BillerCode, BillingNo, PrepaidCat, ServiceType, amount }
        const Data = Object.entries({
          dueAmnt: dinars(total),
          ...(fee && { feesAmnt: dinars(fee) }),
          billerCode: BillerCode,
          billingNo: BillingNo,
          prepaidCat: PrepaidCat,
          serviceType: ServiceType,
          validationCode: code,
        }).map(([key, value]) => ({ key, value }))
        // The price of a top-up counts only with the code 1. Of a bill, the data tells that there is one.
        const { orange, umniah } = state.topups
        const isTopup = [...orange, ...umniah].some((operator) => operator.code === BillerCode)
        return reply({ Response: isTopup ? 1 : 0, Data })
      },
    ),

    eFawateercomPrepaidPayment: service(
      'TL',
      '~ BillerCode BillingNo DueAmt PaidAmt PrepaidCat PromoCode ServiceType ValidationCode MSGGUID {PIN}',
      (call) => {
        const { state, params } = call
        const { BillerCode, BillingNo, PaidAmt, PrepaidCat, ServiceType, PromoCode } = params
        const found = state.validations[params.ValidationCode]
        if (found?.BillerCode !== BillerCode || found.BillingNo !== BillingNo)
          return breach(`The code "${params.ValidationCode}" belongs to no such validation`)
        if (PaidAmt !== dinars(priceOf(state, 'billNetwork', found.amount).total))
          breach(`"PaidAmt" must be written as it was validated, not ${PaidAmt}`)
        const place = findOption(state, BillerCode, PrepaidCat || ServiceType)?.place
        const payment = { amount: found.amount, party: BillingNo, place, promoCode: PromoCode }
        const sent = pay(call, { code: 'billNetwork', ...payment })
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
