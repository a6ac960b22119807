import { defineArea, entityList } from '../define'
import { both } from '../texts'

/** Top-ups of our own lines: the price carries the special tax. */
const voucher = (type: string, amount: number) => ({
  type,
  amount,
  taxedAmount: (amount * 1.16).toFixed(3),
})

/** A prepaid service of another operator, paid through the bill network. */
const service = (
  code: string,
  serviceType: string,
  english: string,
  arabic: string,
  values: number[],
) => ({
  code,
  serviceType,
  serviceName: both(english, arabic),
  servicesOptions: values.map((value) => ({
    name: both(`${value} JOD`, `${value} دينار`),
    identifier: `${serviceType}_${value}`,
  })),
})

const vouchers = [
  ...[1, 3, 5, 7, 10, 15, 20].map((amount) => voucher('Balance', amount)),
  ...[4, 6, 9, 12].map((amount) => voucher('Internet', amount)),
]

export default defineArea({
  rest: {
    'GET VozaVouchers/Get': entityList(() => vouchers),

    'POST VozaVouchers/GetTopups': () => ({
      voza: vouchers,
      orange: [
        service('ORNGPRE', 'PrepaidVoucher', 'Prepaid line', 'خط مدفوع مسبقاً', [1, 3, 5, 7, 10]),
        service('ORNGPRE', 'InternetVoucher', 'Mobile internet', 'إنترنت متنقل', [5, 8, 12]),
      ],
      umniah: [
        service('UMNHPRE', 'PrepaidVoucher', 'Prepaid line', 'خط مدفوع مسبقاً', [2, 4, 6, 10]),
        service('UMNHPRE', 'InternetVoucher', 'Mobile internet', 'إنترنت متنقل', [4, 7, 11]),
      ],
    }),
  },
})
