import { refuse } from './define'
import type { Kind } from './kinds'
import { dinars } from './money'
import type { Seed, State, Wallet } from './state'
import { both, type Both } from './texts'
import { daysAgo, jordanTime } from './times'

type LimitGroup = 'transfers' | 'bills' | 'shops' | 'cashIn' | 'cashOut' | 'cards' | 'abroad'

type Price = {
  /** The payment's name in the history. */
  kind: Kind
  /** The group whose limits apply. */
  group: LimitGroup | null
  /** Fixed fee per payment, in fils. */
  fee: number
  /** Additional fee in thousandths of the amount. */
  share: number
  /** The payment consists of its fee only, such as for a new card. */
  isFeeOnly: boolean
}

type Limits = {
  title: Both
  isInternational: boolean
  /** The limits are in fils, for the first limit profile. */
  perTransaction: number
  perDay: number
  perMonth: number
}

type Promo = {
  text: Both
  /** The discount: `off` in fils, plus `share` in thousandths of the amount, but not more than `most` fils. */
  off: number
  share: number
  most: number
  waivesFee: boolean
  /** Transaction codes that the promo code is valid for. Empty: all. */
  codes: string[]
  endsAt: string
}

export type Quote = {
  code: TransactionCode
  /** The amounts are in fils. */
  amount: number
  fee: number
  discount: number
  total: number
  promoCode: string
  promoText: Both | ''
}

declare module './state' {
  interface State {
    /** Prices by transaction code. */
    tariff: Record<TransactionCode, Price>
    limits: Record<LimitGroup, Limits>
    promoCodes: Record<string, Promo>
  }
  interface Wallet {
    /** The last quote by transaction code, whose promo code counts for payments that aren't sent one. */
    quotes: Record<string, Quote>
  }
}

const price = (kind: Kind, group: LimitGroup | null, fee = 0, share = 0): Price => ({
  kind,
  group,
  fee,
  share,
  isFeeOnly: false,
})
const cardFee = (fee: number): Price => ({ ...price('Cards', null, fee), isFeeOnly: true })

/** The keys are the clients' transaction codes. Payments for which clients ask no quote have a word instead. */
const tariff = {
  102: price('Bills', 'bills'),
  200: price('Mobile Recharge', 'bills'),
  201: price('QR Payment', 'shops'),
  202: price('Cash In', 'cashIn'),
  203: price('ATM Withdrawal (Local)', 'cashOut', 250),
  204: price('Cash Out', 'cashOut', 100, 5),
  205: price('Money Transfer', 'transfers'),
  206: price('Corporate Payment', 'shops'),
  207: price('Donation', 'shops'),
  208: price('Digital Voucher', 'shops'),
  216: price('Bills', 'bills', 150),
  217: price('Bills', 'bills', 150),
  300: price('International Remittances', 'abroad', 3_000, 10),
  302: price('Transfer to IBAN', 'transfers', 250),
  304: cardFee(3_000),
  305: cardFee(5_000),
  306: cardFee(3_000),
  307: cardFee(2_000),
  308: cardFee(3_000),
  309: cardFee(2_000),
  310: cardFee(5_000),
  311: cardFee(7_000),
  312: cardFee(5_000),
  315: price('Refund', null),
  bundle: price('Mobile Recharge', 'bills'),
  billNetwork: price('eFAWATERcom Payment', 'bills'),
  creditCard: price('Credit Card Payment', null),
}
export type TransactionCode = `${keyof typeof tariff}`

const limits = (title: Both, dinars: [number, number, number], isInternational = false): Limits => {
  const [perTransaction, perDay, perMonth] = dinars.map((sum) => sum * 1000)
  return { title, isInternational, perTransaction, perDay, perMonth } as Limits
}

const promo = (text: Both, own: Partial<Promo>): Promo => ({
  text,
  off: 0,
  share: 0,
  most: 0,
  waivesFee: false,
  codes: [],
  endsAt: daysAgo(-90),
  ...own,
})

export const seedTariff: Seed = () => ({
  tariff,
  limits: {
    transfers: limits(both('Transfers', 'حوالات'), [2000, 4000, 10_000]),
    bills: limits(both('Bills', 'فواتير'), [2000, 4000, 10_000]),
    shops: limits(both('Shops', 'متاجر'), [1000, 2000, 5000]),
    cashIn: limits(both('Cash in', 'إيداع نقدي'), [1000, 2000, 5000]),
    cashOut: limits(both('Cash out', 'سحب نقدي'), [500, 1000, 3000]),
    cards: limits(both('Card payments', 'مدفوعات البطاقة'), [500, 1000, 3000], true),
    abroad: limits(both('Sending abroad', 'الإرسال إلى الخارج'), [500, 1000, 3000], true),
  },
  promoCodes: {
    RUDAZA1: promo(both('1 JOD off', 'خصم دينار واحد'), { off: 1_000 }),
    SAVE10: promo(both('10% off, up to 5 JOD', 'خصم 10% حتى 5 دنانير'), {
      share: 100,
      most: 5_000,
    }),
    FREEFEE: promo(both('No fees', 'بدون رسوم'), { waivesFee: true }),
    OLD: promo(both('2 JOD off', 'خصم دينارين'), { off: 2_000, endsAt: daysAgo(10) }),
  },
})

/** The limits of each limit profile, as multiples of the first one's. */
export const limitFactors: Record<string, number> = { 1: 1, 2: 2, 3: 4, 4: 10 }

/** Whether a transaction code exists. */
export const isPriced = (state: State, code: string): code is TransactionCode =>
  Object.hasOwn(state.tariff, code)

/** Refuses an amount that the holder's limit profile doesn't allow. */
export function checkLimits(
  { limits, tariff }: State,
  wallet: Wallet,
  code: TransactionCode,
  amount: number,
) {
  const { group } = tariff[code]
  if (!group) return
  const times = limitFactors[wallet.limits.level] ?? 1
  const counted = new Set(
    Object.values(tariff)
      .filter((price) => price.group === group)
      .map(({ kind }) => kind as string),
  )
  const today = jordanTime(new Date().toISOString())
  const spent = (isCounted: (day: typeof today) => boolean) =>
    wallet.transactions
      .filter(({ kind, isReturned, amount }) => amount < 0 && !isReturned && counted.has(kind))
      .filter(({ at }) => isCounted(jordanTime(at)))
      .reduce((sum, row) => sum - row.amount, 0)
  const isThisMonth = ({ year, month }: typeof today) =>
    year === today.year && month === today.month
  const { perTransaction, perDay, perMonth } = limits[group]
  const periods: [limit: number, spent: () => number, english: string, arabic: string][] = [
    [perTransaction, () => 0, 'one transaction', 'للحركة الواحدة'],
    [perDay, () => spent((at) => isThisMonth(at) && at.day === today.day), 'a day', 'في اليوم'],
    [perMonth, () => spent(isThisMonth), 'a month', 'في الشهر'],
  ]
  for (const [limit, spentSoFar, english, arabic] of periods)
    if (amount + spentSoFar() > limit * times)
      refuse(
        both(
          `Your limit for ${english} is ${dinars(limit * times)} JOD.`,
          `الحد الأعلى ${arabic} هو ${dinars(limit * times)} دينار.`,
        ),
      )
}

/** Payments without discounts, since the client doesn't show any for them. */
const undiscounted = { 102: true, 315: true, bundle: true, billNetwork: true, creditCard: true }

function findPromo({ promoCodes }: State, code: TransactionCode, promoCode: string) {
  const name = promoCode.toUpperCase()
  const promo = Object.hasOwn(promoCodes, name) ? promoCodes[name] : undefined
  if (!promo || Date.parse(promo.endsAt) < Date.now())
    return refuse(both('This promo code is not valid.', 'الرمز الترويجي غير صالح.'))
  if (code in undiscounted || (promo.codes.length && !promo.codes.includes(code)))
    refuse(both("This promo code doesn't serve here.", 'لا يمكن استخدام هذا الرمز هنا.'))
  return promo
}

/** The price of a payment. `amount` is in fils. */
export function priceOf(
  state: State,
  code: TransactionCode,
  amount: number,
  promoCode = '',
): Quote {
  const { fee, share } = state.tariff[code]
  const promo = promoCode ? findPromo(state, code, promoCode) : null
  const fees = fee + Math.round((amount * share) / 1000)
  const off = promo
    ? promo.off +
      Math.min(promo.most, Math.floor((amount * promo.share) / 1000)) +
      (promo.waivesFee ? fees : 0)
    : 0
  const discount = Math.min(off, amount + fees)
  const total = amount + fees - discount
  return { code, amount, fee: fees, discount, total, promoCode, promoText: promo?.text ?? '' }
}
