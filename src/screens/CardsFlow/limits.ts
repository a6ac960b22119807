import type { CardKind, CardRiskLimitRecord, ContactlessLimitRecord } from '../../services/cards'

/** Shops, cash machines, the internet and contactless. The server knows the first three by these codes. */
export type Channel = '1' | '3' | '2' | '4'

/** Per day, per transaction, per month. */
export type LimitPeriod = '1' | '3' | '2'

export type Limit = {
  isActive: boolean
  amounts: Record<LimitPeriod, number>
  /** `RecoredCode` of the daily and the monthly record. */
  records: { day: string; month: string }
  /** `AmountType` of the monthly record. In the daily record it is the limit per transaction. */
  monthAmountType: number
  /** The period whose amount was set with the slider. */
  slid?: LimitPeriod
}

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
  const day = own.findLast(({ PeriodCode }) => PeriodCode === '1')
  const month = own.findLast(({ PeriodCode }) => PeriodCode === '2')
  const amounts = {
    1: day?.MaxAmount ?? 0,
    2: month?.MaxAmount ?? 0,
    3: day?.AmountType ?? 0,
  }
  return {
    isActive: amounts[1] > 0 || amounts[2] > 0 || (amounts[3] > 0 && kind === 'DebitCard'),
    amounts,
    records: { day: day?.RecoredCode ?? '', month: month?.RecoredCode ?? '' },
    monthAmountType: month?.AmountType ?? 0,
  }
}

export function contactlessLimitOf([first]: ContactlessLimitRecord[]): Limit {
  const amounts = { 1: first?.LimitPerPireod ?? 0, 2: 0, 3: first?.limitPerTrans ?? 0 }
  return {
    isActive: amounts[1] > 0 || amounts[3] !== 0,
    amounts,
    records: { day: first?.RecoredCode ?? '', month: '' },
    monthAmountType: 0,
  }
}

type LimitAmounts = Record<LimitPeriod, number>
const limitAmounts = (day: number, month: number, payment: number): LimitAmounts => ({
  1: day,
  2: month,
  3: payment,
})
const contactless = limitAmounts(300, 0, 100)
const highest = { 1: limitAmounts(10_000, 20_000, 5000), 3: limitAmounts(2000, 5000, 1000) }
const middle = { 1: limitAmounts(7000, 7000, 5000), 3: limitAmounts(2000, 5000, 1000) }
const lowest = { 1: limitAmounts(3000, 3000, 3000), 3: limitAmounts(2000, 3000, 1000) }
const ofLevel: Record<string, typeof lowest> = { 4: highest, 3: highest, 2: middle }

/** Highest limits of a prepaid card in dinars, by the holder's limit profile. */
export function CardLimitMaxima(level: string | undefined, channel: Channel): LimitAmounts {
  if (channel === '4') return contactless
  const own = ofLevel[level ?? ''] ?? lowest
  return channel === '3' ? own[3] : own[1]
}

/**
 * Switches a channel on with its highest limits, or off with limits of 0. Without a highest limit per payment
 * that limit can't be set, and stays as it is.
 */
export function switched(limit: Limit, maxima: LimitAmounts): Limit {
  const { isActive, amounts, monthAmountType } = limit
  const next = isActive ? limitAmounts(0, 0, 0) : maxima
  return {
    ...limit,
    isActive: !isActive,
    amounts: maxima[3] ? next : { ...next, 3: amounts[3] },
    monthAmountType: maxima[3] ? 0 : monthAmountType,
  }
}

/** Highest limits of a credit card: its credit limit in dinars, NaN if unknown, except for contactless. */
export const creditLimitMaxima = (limit: number, channel: Channel): LimitAmounts =>
  channel === '4' ? contactless : limitAmounts(limit, limit, 0)

export const withAmount = (
  limit: Limit,
  period: LimitPeriod,
  amount: number,
  isSlid = false,
): Limit => ({
  ...limit,
  amounts: { ...limit.amounts, [period]: amount },
  slid: isSlid ? period : undefined,
})

/** The amounts to send. Those of a credit card have two decimals when they were set with the slider. */
export function writtenAmounts({ amounts, slid }: Limit, kind: CardKind) {
  const isFixed = slid && kind === 'CreditCard'
  return isFixed ? { ...amounts, [slid]: amounts[slid].toFixed(2) } : amounts
}

/**
 * Builds the records that save a channel's limit: the one for `period`, or both without it. The daily
 * record has the limit per transaction too.
 */
export function recordsOf(
  channel: Channel,
  limit: Limit,
  period?: LimitPeriod,
  kind: CardKind = 'DebitCard',
) {
  const { records, monthAmountType } = limit
  const amounts = writtenAmounts(limit, kind)
  const isCredit = kind === 'CreditCard'
  const whole = (amount: number | string) => (isCredit ? amount : Math.ceil(Number(amount)))
  const common = { TransTypeCode: channel, InternetOrMail: channel === '2' ? 'I' : '' }
  const day = {
    ...common,
    PeriodCode: '1',
    MaxAmount: whole(amounts[1]),
    RecoredCode: records.day,
    AmountType: amounts[3],
  }
  const month = {
    ...common,
    PeriodCode: '2',
    MaxAmount: whole(amounts[2]),
    RecoredCode: records.month,
    AmountType: period && !isCredit ? amounts[3] : monthAmountType,
  }
  return period === undefined ? [day, month] : [period === '2' ? month : day]
}
