import { defineArea, endpoint, listQuery, service } from '../define'
import { dinars } from '../money'
import type { State } from '../state'
import { timesOf, type TransactionCode } from '../tariff'
import { both, type Both } from '../texts'

const none = both('', '')

const row = (title: Both, desc: Both, own: { amount: string; limits: string; type: string }) => ({
  title,
  desc,
  hint: none,
  ...own,
  isDeleted: 0,
})

const periods = [
  ['perTransaction', 'Per Transaction', both('For one transaction', 'للحركة الواحدة')],
  ['perDay', 'Per Day', both('Within a day', 'خلال يوم')],
  ['perMonth', 'Per Month', both('Within a month', 'خلال شهر')],
] as const

/** What a limit profile allows that has some times the limits of the first. */
const limitRows = ({ limits }: State, isInternational: boolean, times: number) =>
  Object.values(limits)
    .filter((group) => group.isInternational === isInternational)
    .flatMap((group) =>
      periods.map(([period, limits, desc]) =>
        row(group.title, desc, {
          amount: String((group[period] * times) / 1000),
          limits,
          type: 'Limits',
        }),
      ),
    )

/** What is charged for, in the order of the page. */
const charged: [code: TransactionCode, title: Both][] = [
  ['205', both('Transfer to a wallet', 'حوالة إلى محفظة')],
  ['302', both('Transfer to a bank', 'حوالة إلى بنك')],
  ['203', both('Cash out at an ATM', 'سحب نقدي من صراف آلي')],
  ['204', both('Cash out at an agent', 'سحب نقدي من وكيل')],
  ['300', both('Sending abroad', 'إرسال إلى الخارج')],
  ['304', both('New card', 'بطاقة جديدة')],
  ['305', both('Card replacement', 'بدل بطاقة')],
  ['310', both('New bracelet', 'سوار جديد')],
]

const chargeRows = ({ tariff }: State) =>
  charged.map(([code, title]) => {
    const { fee, share } = tariff[code]
    const parts = [
      ...(fee ? [both(`${dinars(fee)} JOD`, `${dinars(fee)} دينار`)] : []),
      ...(share ? [both(`${share / 10}%`, `${share / 10}%`)] : []),
    ]
    const price = both(
      parts.map(({ english }) => english).join(' + ') || 'Free',
      parts.map(({ arabic }) => arabic).join(' + ') || 'مجاناً',
    )
    return row(title, price, { amount: '', limits: '', type: 'Charges' })
  })

export default defineArea({
  private: {
    /** The holder has read the news about the limit profile, or keeps the present one. */
    VQ_RequestToUpgradeLimit: service(
      'TL',
      '~ ReasonId ActivityId Note RequestType=1|2|3|4|5|6 Documents EXT1 EXT2 EXT3',
      ({ wallet }) => {
        wallet.limits.upgradeStatus = ''
      },
    ),
  },

  rest: {
    'GET ChargeLimits/GetNew': endpoint(listQuery, ({ state }) => {
      const [first, second, third, fourth] = Object.values(timesOf).map((times) => ({
        localTransaction: limitRows(state, false, times),
        internationalTransaction: limitRows(state, true, times),
        charges: chargeRows(state),
      }))
      return { first, second, third, fourth }
    }),
  },
})
