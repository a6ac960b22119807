import { defineArea, service, type Call } from '../define'
import { kinds, type Kind } from '../kinds'
import { dinars } from '../money'
import { FIRST_REFERENCE, moved, type Transaction, type Wallet } from '../state'
import { both, type Both } from '../texts'
import { clockTime, jordanTime } from '../times'

type Entry = [
  day: number,
  hour: string,
  kind: Kind,
  amount: number,
  place: Both | string,
  own?: Partial<Transaction>,
]

const employer = both('Northern Star Software', 'نجمة الشمال للبرمجيات')
const coffee = both('Rainbow Coffee', 'قهوة قوس قزح')
const shop = both('Voza shop', 'معرض قيلو')
const market = both('Al-Bustan Market', 'سوق البستان')

const CARD = '5299110042317786'
const byCard = (merchantGroup: string) => ({ card: CARD, merchantGroup })

/** An employee's transactions in a month: day of the month, time, kind, amount in fils. */
const month: Entry[] = [
  [1, '08:10', 'Salaries', 850_000, employer],
  [2, '09:32', 'Transfer to IBAN', -320_000, '', { party: 'JO22ARAB1010000000000131000302' }],
  [3, '18:05', 'eFAWATERcom Payment', -38_450, both('Amman Electricity', 'كهرباء عمان')],
  [3, '18:07', 'eFAWATERcom Payment', -12_835, both('Amman Water', 'مياه عمان')],
  [5, '19:40', 'Card Payment (Local)', -54_275, market, byCard('8')],
  [7, '17:22', 'Card Payment (Local)', -38_900, both('Zahra Fashion', 'أزياء زهرة'), byCard('9')],
  [8, '13:15', 'QR Payment', -4_750, coffee],
  [10, '20:22', 'Money Transfer', -35_000, '', { party: '0790000002', note: 'Dinner' }],
  [12, '11:00', 'Mobile Recharge', -10_000, '', { party: '0790000001' }],
  [14, '17:48', 'Money Transfer', 25_000, '', { party: '0790000003', note: 'Thank you!' }],
  [
    16,
    '16:30',
    'Card Payment (Local)',
    -20_000,
    both('Jabal Fuel Station', 'محطة الجبل'),
    byCard('6'),
  ],
  [18, '21:03', 'Digital Voucher', -9_990, both('Playora 10', 'بلايورا 10')],
  [
    20,
    '12:26',
    'ATM Withdrawal (Local)',
    -60_000,
    both('ATM Sweifieh', 'صراف الصويفية'),
    { fee: 250 },
  ],
  [22, '16:05', 'Card Payment (Local)', -12_650, market, byCard('8')],
  [23, '14:55', 'QR Payment', -16_800, both('Zaytouna Restaurant', 'مطعم زيتونة')],
  [25, '10:18', 'Cash In', 50_000, both('Khalda Mobile Centre', 'مركز خلدا للهواتف')],
  [28, '19:12', 'International Remittances', -120_000, both('Egypt', 'مصر'), { fee: 3_000 }],
  [29, '08:20', 'QR Payment', -3_250, coffee],
  [30, '07:50', 'QR Payment', -2_250, coffee],
  [30, '09:05', 'Money Transfer', 15_000, '', { party: '0790000003', note: 'For the tickets' }],
]

/** The history of a rarely used wallet. */
const fewDays: Entry[] = [
  [2, '17:20', 'Money Transfer', 60_000, '', { party: '0790000001' }],
  [6, '11:45', 'Mobile Recharge', -5_000, '', { party: '0780000000' }],
  [14, '18:30', 'eFAWATERcom Payment', -22_410, both('Amman Water', 'مياه عمان')],
  [21, '13:05', 'QR Payment', -7_500, coffee],
]

const DAYS = 30

/** Varies amounts from month to month, except round ones. */
const varied = (amount: number, monthsAgo: number) =>
  amount % 1000 ? Math.round((amount * (1 + (monthsAgo % 3) * 0.06)) / 5) * 5 : amount

const transactionOf = ([daysAgo, hour, kind, amount, place, own]: Entry): Transaction => {
  const at = clockTime(daysAgo, hour)
  const minutesAgo = Math.round((Date.now() - Date.parse(at)) / 60_000)
  const reference = String(FIRST_REFERENCE - minutesAgo)
  return {
    reference,
    at,
    kind,
    category: kinds[kind].category,
    amount,
    fee: 0,
    discount: 0,
    balanceAfter: 0,
    party: '',
    place,
    card: '',
    merchantGroup: '',
    note: '',
    isReturned: false,
    ...own,
  }
}

/** Creates a history, newest first. Its oldest transaction is chosen so that all add up to the balance. */
function historyOf({ balance }: Wallet, entries: Entry[], months: number): Transaction[] {
  const rows = Array.from({ length: months }, (_, monthsAgo) =>
    entries.toReversed().map(([day, hour, kind, amount, ...rest]) => {
      const daysAgo = (monthsAgo + 1) * DAYS - day
      return transactionOf([daysAgo, hour, kind, varied(amount, monthsAgo), ...rest])
    }),
  )
    .flat()
    // Leaves out transactions that are later today.
    .filter(({ at }) => Date.parse(at) < Date.now())
  const opening = rows.reduce((rest, { amount, fee }) => rest - amount + fee, balance)
  rows.push(transactionOf([months * DAYS, '10:00', 'Cash In', opening, shop]))
  let held = balance
  for (const row of rows) {
    row.balanceAfter = held
    held -= row.amount - row.fee
  }
  return rows
}

const listed = ({ wallet }: Pick<Call, 'wallet'>) =>
  wallet.transactions.map((row) => {
    const { at, kind, reference, party, place, note } = row
    const { year, month, day, hour, minute, second } = jordanTime(at)
    return {
      Description: kind,
      EntryDate: `${month}/${day}/${year} ${hour}:${minute}:${second}`,
      TransactionAmount: dinars(moved(row)),
      TransactionReference: reference,
      POS: place,
      DestinationMSISDN: party,
      TransNote: note || undefined,
    }
  })

export default defineArea({
  seed: ({ wallets }) => ({
    wallets: Object.fromEntries(
      Object.values(wallets).map((wallet) => {
        const transactions =
          wallet.number === '0790000001'
            ? historyOf(wallet, month, 4)
            : historyOf(wallet, fewDays, 1)
        return [wallet.number, { transactions }]
      }),
    ),
  }),

  private: {
    VQ_TransHistoryPOST: service('TLP', '', listed, { success: 'list' }),
    RudazaTransactionHistory: service('TLP', '', listed, { success: 'list' }),
  },
})
