import type { CardKind, CardRiskLimitRecord, ContactlessLimitRecord } from '../../services/cards'

/** Shops, cash machines, the internet, and paying by touch; the first three as the server codes them. */
export type Channel = '1' | '3' | '2' | '4'
export const channels: Channel[] = ['1', '3', '2', '4']

/** A day, one payment, a month. */
export type LimitPeriod = '1' | '3' | '2'

export type Limit = {
  isActive: boolean
  amounts: Record<LimitPeriod, number>
  /** The server's names for the records of the day and of the month. */
  records: { day: string; month: string }
  /** What stands in the month's record where the day's has the most for one payment. */
  ofMonth: number
}

/**
 * What the server's records say of a channel. One without amounts is off, but keeps its records. A prepaid
 * card's record without a name counts for nothing.
 */
export function limitOf(
  channel: Channel,
  all: CardRiskLimitRecord[],
  kind: CardKind = 'DebitCard',
): Limit {
  const own = all.filter(
    ({ TransCode, RecoredCode }) => TransCode === channel && (kind === 'CreditCard' || RecoredCode),
  )
  const day = own.findLast(({ PeriodCode }) => PeriodCode === '1')
  const month = own.findLast(({ PeriodCode }) => PeriodCode === '2')
  const amounts = {
    1: day?.MaxAmount ?? 0,
    2: month?.MaxAmount ?? 0,
    3: day?.AmountType ?? 0,
  }
  return {
    isActive: Object.values(amounts).some((amount) => amount > 0),
    amounts,
    records: { day: day?.RecoredCode ?? '', month: month?.RecoredCode ?? '' },
    ofMonth: month?.AmountType ?? 0,
  }
}

export function contactlessLimitOf([first]: ContactlessLimitRecord[]): Limit {
  const amounts = { 1: first?.LimitPerPireod ?? 0, 2: 0, 3: first?.limitPerTrans ?? 0 }
  return {
    isActive: amounts[1] > 0 || amounts[3] !== 0,
    amounts,
    records: { day: first?.RecoredCode ?? '', month: '' },
    ofMonth: 0,
  }
}

type Most = Record<LimitPeriod, number>
const most = (day: number, month: number, payment: number): Most => ({
  1: day,
  2: month,
  3: payment,
})
const contactless = most(300, 0, 100)
const highest = { 1: most(10_000, 20_000, 5000), 3: most(2000, 5000, 1000) }
const middle = { 1: most(7000, 7000, 5000), 3: most(2000, 5000, 1000) }
const lowest = { 1: most(3000, 3000, 3000), 3: most(2000, 3000, 1000) }
const ofLevel: Record<string, typeof lowest> = { 4: highest, 3: highest, 2: middle }

/** The most that a limit can be set to, in dinars, by the holder's limit profile. */
export function CardLimitMaxima(level: string | undefined, channel: Channel): Most {
  if (channel === '4') return contactless
  const own = ofLevel[level ?? ''] ?? lowest
  return channel === '3' ? own[3] : own[1]
}

/** A channel switched over: on with all that it may have, off with nothing. */
export const switched = (limit: Limit, maxima: Most): Limit => ({
  ...limit,
  isActive: !limit.isActive,
  amounts: limit.isActive ? most(0, 0, 0) : maxima,
  ofMonth: 0,
})

/** A credit card may spend its own limit, in dinars, whichever way. */
export const creditLimitMaxima = (limit: number, channel: Channel): Most =>
  channel === '4' ? contactless : most(limit, limit, 0)

export const withAmount = (limit: Limit, period: LimitPeriod, amount: number): Limit => ({
  ...limit,
  amounts: { ...limit.amounts, [period]: amount },
})

/**
 * The records to be written so that a channel has this limit. The most for one payment stands with the
 * day's.
 */
export function recordsOf(
  channel: Channel,
  { amounts, records, ofMonth }: Omit<Limit, 'isActive'>,
  period?: LimitPeriod,
  kind: CardKind = 'DebitCard',
) {
  const isCredit = kind === 'CreditCard'
  const whole = isCredit ? (amount: number) => amount : Math.ceil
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
    AmountType: period && !isCredit ? amounts[3] : ofMonth,
  }
  return period === undefined ? [day, month] : [period === '2' ? month : day]
}
