import { defineArea } from '../define'
import { readTable } from '../readTable'
import { both, type Both } from '../texts'

type Row = {
  title: Both
  desc: Both
  hint: Both
  amount: string
  limits: string
  type: string
  isDeleted: number
}
type Level = { localTransaction: Row[]; internationalTransaction: Row[]; charges: Row[] }

declare module '../state' {
  interface State {
    /** What holders may move and what it costs, by limit profile. */
    chargeLimits: Record<'first' | 'second' | 'third' | 'fourth', Level>
  }
}

const none = both('', '')

// The limits of the first profile in dinars: per transaction, day and month.
const local = readTable(`
  Transfers          | حوالات            | 500  | 1000 | 3000
  Bills              | فواتير            | 500  | 1000 | 3000
  Shops              | متاجر             | 300  | 600  | 2000
  Cash in            | إيداع نقدي        | 500  | 1000 | 3000
  Cash out           | سحب نقدي          | 300  | 500  | 1500
`)
const international = readTable(`
  Card payments      | مدفوعات البطاقة   | 200  | 400  | 1500
  Sending abroad     | الإرسال إلى الخارج | 300  | 600  | 1500
`)
const charges = readTable(`
  Transfer to a wallet | حوالة إلى محفظة  | Free                  | مجاناً
  Transfer to a bank   | حوالة إلى بنك    | 0.250 JOD             | ٠٫٢٥٠ دينار
  Cash out             | سحب نقدي         | 0.250 JOD             | ٠٫٢٥٠ دينار
  Sending abroad       | إرسال إلى الخارج | From 3 JOD            | من ٣ دنانير
  New card             | بطاقة جديدة      | 3 JOD                 | ٣ دنانير
`)

const periods = [
  ['Per Transaction', both('For one transaction', 'للحركة الواحدة')],
  ['Per Day', both('Within a day', 'خلال يوم')],
  ['Per Month', both('Within a month', 'خلال شهر')],
] as const

/** The rows of a table, for a profile that allows some times as much as the first. */
const limitRows = (table: string[][], times: number): Row[] =>
  table.flatMap(([english = '', arabic = '', ...amounts]) =>
    periods.map(([limits, desc], index) => ({
      title: both(english, arabic),
      desc,
      hint: none,
      amount: String(Number(amounts[index]) * times),
      limits,
      type: 'Limits',
      isDeleted: 0,
    })),
  )

const chargeRows = charges.map(([english = '', arabic = '', price = '', arabicPrice = '']) => ({
  title: both(english, arabic),
  desc: both(price, arabicPrice),
  hint: none,
  amount: '',
  limits: '',
  type: 'Charges',
  isDeleted: 0,
}))

const level = (times: number): Level => ({
  localTransaction: limitRows(local, times),
  internationalTransaction: limitRows(international, times),
  charges: chargeRows,
})

export default defineArea({
  seed: () => ({
    chargeLimits: { first: level(1), second: level(2), third: level(4), fourth: level(10) },
  }),

  private: {
    /** The holder has read the news about the limit profile, or keeps the present one. */
    VQ_RequestToUpgradeLimit: ({ wallet }) => {
      wallet.limits.upgradeStatus = ''
    },
  },

  rest: { 'GET ChargeLimits/GetNew': ({ state }) => state.chargeLimits },
})
