import type { CardKind, CardRiskLimitRecord, ContactlessLimitRecord } from '../../services/cards'
import { plainDinars, type Fils } from '../../utils/amounts'

/** Shops, cash machines, the internet and contactless. The server knows the first three by these codes. */
export type Channel = '1' | '3' | '2' | '4'

/** Per day, per transaction, per month. */
export type LimitPeriod = '1' | '3' | '2'

type LimitAmounts = Record<LimitPeriod, Fils>

export type Limit = {
  isActive: boolean
  amounts: LimitAmounts
  /**
   * `RecoredCode` of the daily and the monthly records, an empty one to create the first. Two devices that switch
   * a channel on together create two of each: all are written from then on.
   */
  records: { day: string[]; month: string[] }
  /** `AmountType` of a credit card's monthly record, which is sent back as it is. */
  monthAmountType: Fils
}

/** A change of some of a limit's amounts. Returns the same limit if there is nothing to change. */
export type LimitChange = (limit: Limit) => Limit

const codesOf = (records: { RecoredCode: string }[]) =>
  records.length ? records.map(({ RecoredCode }) => RecoredCode) : ['']

/**
 * Adds the records that the server has returned before to those of a new answer, which may be some seconds old. Without
 * its code a new record would be created a second time.
 */
export const withEarlier = <Row extends { RecoredCode: string }>(
  now: Row[],
  earlier: Row[] = [],
) => [
  ...now,
  ...earlier.filter((one) => !now.some(({ RecoredCode }) => RecoredCode === one.RecoredCode)),
]

/** Of two records the higher amount counts, since it may be the one that the server goes by. */
const most = (amounts: Fils[]) => Math.max(0, ...amounts)

/**
 * Reads a channel's limit from the server's records. A channel whose amounts are all 0 is off, but keeps
 * its record codes. A credit card's limit per payment can't be set here and stays when the channel is off.
 */
export function limitOf(
  channel: Channel,
  all: CardRiskLimitRecord[],
  kind: CardKind = 'DebitCard',
): Limit {
  const own = all.filter(({ TransCode }) => TransCode === channel)
  const days = own.filter(({ PeriodCode }) => PeriodCode === '1')
  const months = own.filter(({ PeriodCode }) => PeriodCode === '2')
  const amounts = {
    1: most(days.map(({ MaxAmount }) => MaxAmount)),
    2: most(months.map(({ MaxAmount }) => MaxAmount)),
    3: most(days.map(({ AmountType }) => AmountType)),
  }
  return {
    isActive: amounts[1] > 0 || amounts[2] > 0 || (amounts[3] > 0 && kind === 'DebitCard'),
    amounts,
    records: { day: codesOf(days), month: codesOf(months) },
    monthAmountType: kind === 'CreditCard' ? most(months.map(({ AmountType }) => AmountType)) : 0,
  }
}

export function contactlessLimitOf(all: ContactlessLimitRecord[]): Limit {
  const amounts = {
    1: most(all.map(({ LimitPerPireod }) => LimitPerPireod)),
    2: 0,
    3: most(all.map(({ limitPerTrans }) => limitPerTrans)),
  }
  return {
    isActive: amounts[1] > 0 || amounts[3] > 0,
    amounts,
    records: { day: codesOf(all), month: [] },
    monthAmountType: 0,
  }
}

/** Takes the amounts in dinars. */
const limitAmounts = (day: number, month: number, payment: number): LimitAmounts => ({
  1: day * 1000,
  2: month * 1000,
  3: payment * 1000,
})
const contactless = limitAmounts(300, 0, 100)
const highest = { 1: limitAmounts(10_000, 20_000, 5000), 3: limitAmounts(2000, 5000, 1000) }
const middle = { 1: limitAmounts(7000, 7000, 5000), 3: limitAmounts(2000, 5000, 1000) }
const lowest = { 1: limitAmounts(3000, 3000, 3000), 3: limitAmounts(2000, 3000, 1000) }
const ofLevel: Record<string, typeof lowest> = { 4: highest, 3: highest, 2: middle }

/** Highest limits of a prepaid card, by the holder's limit profile. */
export function CardLimitMaxima(level: string | undefined, channel: Channel): LimitAmounts {
  if (channel === '4') return contactless
  const own = ofLevel[level ?? ''] ?? lowest
  return channel === '3' ? own[3] : own[1]
}

/**
 * Switches a channel on with its highest limits, or off with limits of 0. Without a highest limit per payment
 * that limit can't be set, and stays as it is.
 */
export const switched =
  (isOn: boolean, maxima: LimitAmounts): LimitChange =>
  (limit) => {
    if (limit.isActive === isOn) return limit
    const next = isOn ? maxima : limitAmounts(0, 0, 0)
    return {
      ...limit,
      isActive: isOn,
      amounts: maxima[3] ? next : { ...next, 3: limit.amounts[3] },
    }
  }

/** Highest limits of a credit card: its credit limit, except for contactless. */
export const creditLimitMaxima = (limit: Fils, channel: Channel): LimitAmounts =>
  channel === '4' ? contactless : { 1: limit, 2: limit, 3: 0 }

/** Sets one amount. A channel that is off stays off. */
export const withAmount =
  (period: LimitPeriod, amount: Fils): LimitChange =>
  (limit) =>
    limit.isActive ? { ...limit, amounts: { ...limit.amounts, [period]: amount } } : limit

/** What is saved: the limit of one period, or all limits of the channel if no period is given. */
export type SavedPart = { period?: LimitPeriod; isSlid?: boolean }

/** How an amount is sent: one of a credit card has two decimals when it was set with the slider. */
export const writtenAmount =
  ({ amounts }: Limit, kind: CardKind, { period, isSlid }: SavedPart = {}) =>
  (of: LimitPeriod) =>
    isSlid && of === period && kind === 'CreditCard'
      ? (amounts[of] / 1000).toFixed(2)
      : plainDinars(amounts[of])

/** Builds the records that save a limit. The daily ones have the limit per transaction too. */
export function recordsOf(channel: Channel, limit: Limit, kind: CardKind, part: SavedPart = {}) {
  const { amounts, records, monthAmountType } = limit
  const { period } = part
  const written = writtenAmount(limit, kind, part)
  const isCredit = kind === 'CreditCard'
  // Limits of prepaid cards are whole dinars.
  const highest = (of: '1' | '2') =>
    isCredit ? written(of) : String(Math.ceil(amounts[of] / 1000))
  const common = { TransTypeCode: channel, InternetOrMail: channel === '2' ? 'I' : '' }
  const day = { ...common, PeriodCode: '1', MaxAmount: highest('1'), AmountType: written('3') }
  const month = {
    ...common,
    PeriodCode: '2',
    MaxAmount: highest('2'),
    AmountType: period && !isCredit ? written('3') : plainDinars(monthAmountType),
  }
  const days = records.day.map((RecoredCode) => ({ ...day, RecoredCode }))
  const months = records.month.map((RecoredCode) => ({ ...month, RecoredCode }))
  return period === undefined ? [...days, ...months] : period === '2' ? months : days
}
