import { bareEndpoint, defineArea, entityList, refuse, service } from '../define'
import { pay } from '../ledger'
import { dinars, toFils } from '../money'
import { walletNumber } from '../state'
import { both, type Both } from '../texts'

type Voucher = { type: string; amount: number; taxedAmount: string }
type OperatorService = {
  code: string
  serviceType: string
  serviceName: Both
  /** `price` is in fils. */
  servicesOptions: { name: Both; identifier: string; price: number }[]
}

declare module '../state' {
  interface State {
    topups: { voza: Voucher[]; orange: OperatorService[]; umniah: OperatorService[] }
  }
}

export const ownLines = both('Voza', 'قيلو')

/** A top-up for the operator's own lines. The price includes a special tax. */
const voucher = (type: string, amount: number): Voucher => ({
  type,
  amount,
  taxedAmount: (amount * 1.16).toFixed(3),
})

/** A prepaid service of another operator, which is paid through the bill network. */
const operatorService = (
  code: string,
  serviceType: string,
  english: string,
  arabic: string,
  values: number[],
): OperatorService => ({
  code,
  serviceType,
  serviceName: both(english, arabic),
  servicesOptions: values.map((value) => ({
    name: both(`${value} JOD`, `${value} د.أ`),
    identifier: `${english} ${value}`,
    price: value * 1000,
  })),
})

/** Normalises a number, and refuses it if it isn't one of the operator's own lines. */
export function ownLine(number: string) {
  const line = walletNumber(number)
  return /^079\d{7}$/.test(line)
    ? line
    : refuse(both('This is no Voza number.', 'هذا ليس رقم قيلو.'))
}

export default defineArea({
  seed: () => ({
    topups: {
      voza: [
        ...[1, 3, 5, 7, 10, 15, 20].map((amount) => voucher('Balance', amount)),
        ...[4, 6, 9, 12].map((amount) => voucher('Internet', amount)),
      ],
      orange: [
        operatorService(
          'ORNGPRE',
          'PrepaidVoucher',
          'Prepaid line',
          'خط مدفوع مسبقاً',
          [1, 3, 5, 7, 10],
        ),
        operatorService(
          'ORNGPRE',
          'InternetVoucher',
          'Mobile internet',
          'إنترنت متنقل',
          [5, 8, 12],
        ),
      ],
      umniah: [
        operatorService(
          'UMNHPRE',
          'PrepaidVoucher',
          'Prepaid line',
          'خط مدفوع مسبقاً',
          [2, 4, 6, 10],
        ),
        operatorService(
          'UMNHPRE',
          'InternetVoucher',
          'Mobile internet',
          'إنترنت متنقل',
          [4, 7, 11],
        ),
      ],
    },
  }),

  private: {
    VQ_CalculateVozaTopup: service('TL', 'ProductType Amount', ({ state, params }) => {
      const { ProductType, Amount } = params
      const asked = toFils(Amount)
      const found = state.topups.voza.find(
        ({ type, taxedAmount }) => type === ProductType && toFils(taxedAmount) === asked,
      )
      if (!found) return refuse(both('There is no such voucher.', 'لا توجد فئة شحن كهذه.'))
      return [{ Amount: dinars(found.amount * 1000), AmountWithTax: found.taxedAmount }]
    }),

    RudazaTopUPWithPromo: service(
      'TL',
      'Amount BParty VoucherType PromoCode MSGGUID {Password}',
      (call) => {
        const { Amount, BParty, PromoCode } = call.params
        const line = { party: ownLine(BParty), place: ownLines }
        const sent = pay(call, {
          code: '200',
          amount: toFils(Amount),
          promoCode: PromoCode,
          ...line,
        })
        return { TransactionReference: sent.reference }
      },
    ),
  },

  rest: {
    'GET VozaVouchers/Get': entityList(({ topups }) => topups.voza),
    'POST VozaVouchers/GetTopups': bareEndpoint('', ({ state }) => state.topups),
  },
})
