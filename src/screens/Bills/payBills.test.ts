import { expect, test, vi } from 'vitest'
import { paymentsUnderWay, type UnderWay } from '../../payments/underWay'
import { done, refused, unknown, type Answer } from '../../services/core/answer'
import { setSecureWalletID } from '../../services/core/deviceStorage'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { billsInDoubt } from './billsInDoubt'
import { billKey } from './keptBills'
import { payBills } from './payBills'

const sent = vi.hoisted(() => ({ numbers: [] as string[], answers: {} as Record<string, Answer> }))
vi.mock('../../services/payments/bills', () => ({
  PayPostPaidBiller: async ({ BillingNo }: { BillingNo: string }) => {
    sent.numbers.push(BillingNo)
    return sent.answers[BillingNo]
  },
}))
vi.mock('../../shared/billers', () => ({
  billInquiryData: () => ({ type: 1, Biller: { code: '101' } }),
}))
vi.mock('../../services/core/deviceStorage', async (original) => ({
  ...(await original<object>()),
  getSecurePinCode: async () => '2580',
}))
vi.mock('../../store/sealedStore', () => ({
  sealedStore() {
    let kept: string | null = null
    return { get: async () => kept, set: async (text: string) => void (kept = text) }
  },
}))

const bill = (billerNumber: string) => ({ billerNumber }) as FavoriteRecord
const no = refused('No')

test.each([
  [
    'a bill that was kept twice is paid once',
    '2580',
    ['a', 'a', 'b'],
    { a: done(0), b: done(0) },
    ['a', 'b'],
    [],
  ],
  [
    'each has its own outcome',
    '',
    ['a', 'b', 'c'],
    { a: done(0), b: no, c: unknown },
    ['a', 'b', 'c'],
    ['c'],
  ],
  ['a refusal does not clear up an earlier doubt', '2580', ['c'], { c: no }, ['c'], ['c']],
  [
    'a PIN that may be wrong is tried on one bill',
    '1111',
    ['a', 'b'],
    { a: no, b: no },
    ['a'],
    ['c'],
  ],
  [
    'and serves all when it is right',
    '1111',
    ['c', 'b'],
    { c: done(0), b: done(0) },
    ['c', 'b'],
    [],
  ],
])('%s', async (_, pin, numbers, answers, calls, inDoubt) => {
  Object.assign(sent, { numbers: [], answers })
  const bills = numbers.map(bill)
  const dues = new Map(bills.map((one) => [billKey(one), { amount: 1000, code: '' }]))
  const outcomes = await payBills(bills, dues, pin)
  expect(sent.numbers).toEqual(calls)
  expect(outcomes).toEqual(
    new Map(Object.entries(answers).map(([number, answer]) => [billKey(bill(number)), answer])),
  )
  expect(await billsInDoubt.ofHolder()).toEqual(inDoubt.map((number) => billKey(bill(number))))
})

test('a bill that was sent alone without an answer is in doubt, too', async () => {
  await setSecureWalletID('me')
  const BillerPostPaid = { biller_code: '101', billingNo: 'd', service_type: 'Water' }
  const payment = { paymentType: 'BillersPostPaid', BillerPostPaid }
  await paymentsUnderWay.begin(
    { holder: 'me', messageId: '1', payment } as UnderWay,
    () => false,
    false,
  )
  const kept = { billerId: '101', billerNumber: 'd', serviceType: 'Water', servicesIdentity: '' }
  expect(await billsInDoubt.ofHolder()).toContain(billKey(kept))
})
