import { expect, test } from 'vitest'
import {
  CardLimitMaxima,
  creditLimitMaxima,
  limitOf,
  recordsOf,
  switched,
  withAmount,
} from './limits'

/** Takes the amounts in dinars. */
const record = (TransCode: string, PeriodCode: string, most: number, once = 0) => ({
  TransCode,
  PeriodCode,
  MaxAmount: most * 1000,
  AmountType: once * 1000,
  RecoredCode: `${TransCode}${PeriodCode}`,
})
const records = [record('1', '1', 99.5, 20), record('1', '2', 500), record('3', '1', 0)]
const shops = limitOf('1', records)

test('a channel is on while any of its amounts is, and keeps its records when it is off', () => {
  expect(shops).toEqual({
    isActive: true,
    amounts: { 1: 99_500, 2: 500_000, 3: 20_000 },
    records: { day: ['11'], month: ['12'] },
    monthAmountType: 0,
  })
  expect(limitOf('3', records)).toMatchObject({
    isActive: false,
    records: { day: ['31'], month: [''] },
  })
})

test.each([
  [
    'a day',
    '1',
    300_000,
    { PeriodCode: '1', MaxAmount: '300', RecoredCode: '11', AmountType: '20' },
  ],
  [
    'a month',
    '2',
    900_000,
    { PeriodCode: '2', MaxAmount: '900', RecoredCode: '12', AmountType: '20' },
  ],
  [
    'one payment',
    '3',
    50_000,
    { PeriodCode: '1', MaxAmount: '100', RecoredCode: '11', AmountType: '50' },
  ],
] as const)('the limit of %s is written to its own record', (_, period, amount, written) => {
  expect(recordsOf('1', withAmount(period, amount)(shops), 'DebitCard', { period })).toMatchObject([
    written,
  ])
})

test('a channel that two devices have switched on together is on until both of its records are 0', () => {
  const internet = limitOf('2', [record('2', '1', 3000, 3000), record('2', '1', 0)])
  expect(internet).toMatchObject({
    isActive: true,
    amounts: { 1: 3_000_000 },
    records: { day: ['21', '21'] },
  })
  const off = recordsOf('2', switched(false, CardLimitMaxima('1', '2'))(internet), 'DebitCard', {
    period: '1',
  })
  expect(off).toMatchObject([{ MaxAmount: '0' }, { MaxAmount: '0' }])
})

test('what another device has switched meanwhile stays', () => {
  const off = limitOf('3', records)
  expect(withAmount('1', 200_000)(off)).toBe(off)
  expect(switched(true, CardLimitMaxima('1', '1'))(shops)).toBe(shops)
})

test('a credit card gets an amount with two decimals from the slider, others as they are', () => {
  const slid = { period: '1', isSlid: true } as const
  const [written] = recordsOf('1', withAmount('1', 155_000)(shops), 'CreditCard', slid)
  expect(written).toMatchObject({ MaxAmount: '155.00', AmountType: '20' })
  const [typed] = recordsOf('1', withAmount('1', 150_500)(shops), 'CreditCard', { period: '1' })
  expect(typed).toMatchObject({ MaxAmount: '150.5' })
})

test('a channel is switched with both of its records', () => {
  const off = recordsOf('1', switched(false, CardLimitMaxima('1', '1'))(shops), 'DebitCard')
  expect(off).toMatchObject([
    { PeriodCode: '1', MaxAmount: '0', AmountType: '0', RecoredCode: '11' },
    { PeriodCode: '2', MaxAmount: '0', AmountType: '0', RecoredCode: '12' },
  ])
  const on = recordsOf(
    '2',
    switched(true, CardLimitMaxima('3', '2'))(limitOf('2', [])),
    'DebitCard',
  )
  expect(on).toMatchObject([
    {
      PeriodCode: '1',
      MaxAmount: '10000',
      AmountType: '5000',
      RecoredCode: '',
      InternetOrMail: 'I',
    },
    { PeriodCode: '2', MaxAmount: '20000', AmountType: '0', RecoredCode: '', InternetOrMail: 'I' },
  ])
})

test('a credit card keeps its limit per payment while a channel is off', () => {
  const held = [record('1', '1', 900, 150), record('1', '2', 900, 70)]
  for (const amount of [0, 900_000]) {
    const written = recordsOf(
      '1',
      switched(amount > 0, creditLimitMaxima(900_000, '1'))(limitOf('1', held, 'CreditCard')),
      'CreditCard',
    )
    expect(written).toMatchObject([
      { MaxAmount: String(amount / 1000), AmountType: '150' },
      { MaxAmount: String(amount / 1000), AmountType: '70' },
    ])
    for (const one of held) one.MaxAmount = amount
  }
})
