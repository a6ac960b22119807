import { defineArea, endpoint, listQuery, refuse, reply, service } from '../define'
import { lookup } from '../lookup'
import { dinars } from '../money'
import type { State, Wallet } from '../state'
import { limitFactors, type TransactionCode } from '../tariff'
import { both, type Both } from '../texts'
import { jordanTime } from '../times'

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

/** The limits of a profile. `times` is the factor to those of the first one. */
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

/** The payments with a fee, in the order in which the client shows them. */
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

const reasons = lookup(`
  1 | My income has grown          | ازداد دخلي
  2 | I pay larger bills           | أدفع فواتير أكبر
  3 | I send money to my family    | أرسل المال إلى عائلتي
  4 | I run a business             | لديّ عمل خاص
`)

const activities = lookup(`
  1 | Salary and daily expenses    | الراتب والمصاريف اليومية
  2 | Buying and selling           | البيع والشراء
  3 | Savings                      | الادخار
  4 | Support for relatives        | دعم الأقارب
`)

const wanted = [
  both('Salary Slip', 'قسيمة الراتب'),
  both('Bank Statement', 'كشف حساب بنكي'),
  both('Rent Contract', 'عقد الإيجار'),
]

/** The monthly limits of a limit profile. */
const profile = ({ limits }: State, level: string) => {
  const { perMonth } = Object.values(limits).find((group) => !group.isInternational)!
  const times = Object.values(limitFactors)[Number(level) - 1] ?? 1
  return {
    NoOfTrx: 50 * times,
    MonthlyMinAmount: level === '1' ? undefined : dinars(perMonth * (times / 2)),
    MonthlyMaxAmount: dinars(perMonth * times),
    EXT2: 'يناسب من يستخدم المحفظة كل يوم.',
    EXT3: 'For those who use their wallet every day.',
  }
}

/** The number of payments today, and what was paid this month. */
function usageOf({ transactions }: Wallet) {
  const { year, month, day } = jordanTime(new Date().toISOString())
  const recent = transactions
    .filter(({ amount }) => amount < 0)
    .map(({ amount, at }) => ({ amount, on: jordanTime(at) }))
    .filter(({ on }) => on.year === year && on.month === month)
  return {
    Dailycount: recent.filter(({ on }) => on.day === day).length || null,
    Monthlyamount: dinars(recent.reduce((sum, { amount }) => sum - amount, 0)),
  }
}

export default defineArea({
  private: {
    VQ_GetLOOKUPS_LimitReasons: service('TL', '', () => reasons, { success: 'data' }),
    VQ_GetLOOKUPS_LimitActivities: service('TL', '', () => activities, { success: 'data' }),
    VQ_GetLimitProfilesConfig: service(
      'TL',
      '',
      ({ state, wallet }) => {
        const { level } = wallet.limits
        return [profile(state, level), profile(state, String(Math.min(Number(level) + 1, 4)))]
      },
      { success: 'data' },
    ),
    VQ_GetLimitProfilesAllAmountCount: service('TL', '', ({ wallet }) => usageOf(wallet), {
      success: 'data',
    }),
    VQ_GetLimitProfilesDocuments: service('T', 'LanguageID', () =>
      reply({
        Comment: both('We need these papers to raise your limit.', 'نحتاج هذه الوثائق لرفع حدودك.'),
        Data: wanted.map((Label) => ({ Label })),
      }),
    ),

    /** Requests a higher limit profile, sends documents for it, or answers the decision. */
    VQ_RequestToUpgradeLimit: service(
      'TL',
      '~ ReasonId ActivityId Note RequestType=1|2|3|4|5|6 Documents EXT1 EXT2 EXT3',
      ({ wallet, params }) => {
        const { RequestType, ReasonId, ActivityId, Documents } = params
        if (['1', '6'].includes(RequestType) && !(ReasonId && ActivityId))
          refuse(both('Choose a reason and an activity.', 'اختر سبباً ونشاطاً.'))
        if (RequestType === '3' && !JSON.parse(Documents || '[]').length)
          refuse(both('The papers are missing.', 'الوثائق ناقصة.'), 2)
        wallet.limits.upgradeStatus = ''
      },
    ),
  },

  rest: {
    'GET ChargeLimits/GetNew': endpoint(listQuery, ({ state }) => {
      const [first, second, third, fourth] = Object.values(limitFactors).map((times) => ({
        localTransaction: limitRows(state, false, times),
        internationalTransaction: limitRows(state, true, times),
        charges: chargeRows(state),
      }))
      return { first, second, third, fourth }
    }),
  },
})
