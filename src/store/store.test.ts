import { beforeEach, expect, test, vi } from 'vitest'
import { PrivateMWBridge } from '../services/bridge'
import { fetchCreditCards, fetchRudazaCardsList, fetchUserBalance } from './cardSlices'
import { fetchParticipants } from './paymentSlices'
import { forgetHolder } from './slices'
import { persistWhitelist, store } from './store'

vi.mock('../services/bridge', async (original) => ({
  ...(await original<object>()),
  PrivateMWBridge: vi.fn(),
}))
const bridge = vi.mocked(PrivateMWBridge)
const answer = (Response: number, Data?: unknown) =>
  bridge.mockResolvedValueOnce({ Response, Msg: '', Data })

beforeEach(() => void store.dispatch(forgetHolder()))

test('the store holds every slice from the start', () => {
  expect(Object.keys(store.getState())).toHaveLength(78)
  expect(store.getState()).toMatchObject(
    Object.fromEntries(persistWhitelist.map((key) => [key, { loading: false }])),
  )
})

test.each([
  ['accepted', 1, { errorDescriptionField: '0.500' }, '0.500'],
  ['without a balance', 1, null, 0],
  ['refused', 0, { errorDescriptionField: '9' }, '0'],
])('the balance of a reply %s', async (_, response, data, balance) => {
  expect(store.getState().userBalance.userBalance).toBeNaN()
  answer(response, data)
  await store.dispatch(fetchUserBalance())
  expect(store.getState().userBalance.userBalance).toBe(balance)
  bridge.mockResolvedValueOnce(null)
  await store.dispatch(fetchUserBalance())
  expect(store.getState().userBalance.userBalance).toBe(balance)
})

const card = { CardNumber: '1' }
const before = [{ CardNumber: '0' }]
test.each([
  [1, [card], [card], [card]],
  [1, [], null, []],
  [2, [card], null, [card]],
  [1, undefined, null, before],
])('card lists of a reply %s with %j', async (response, data, prepaid, credit) => {
  answer(1, before)
  answer(response, data)
  answer(response, data)
  await store.dispatch(fetchCreditCards({ Status: '0' }))
  await store.dispatch(fetchCreditCards({ Status: '0' }))
  await store.dispatch(fetchRudazaCardsList({ Status: '0' }))
  expect(store.getState().creditCardsList.CreditCardsList).toEqual(credit)
  expect(store.getState().rudazaCardList.RudazaCardList).toEqual(prepaid)
})

test('people and companies are two lists of one action', async () => {
  const [first, second] = [
    { Value: '1', Txt: 'A' },
    { Value: '2', Txt: 'B' },
  ]
  const ask = (ReceiverWalletType: string) =>
    store.dispatch(
      fetchParticipants({
        ReceiverWalletType,
        TransactionType: '206=>MerchantPayment',
        isBank: '0',
      }),
    )
  answer(1, [first, second])
  answer(1, [second, first])
  await Promise.all([ask('M'), ask('C')])
  answer(1, [first])
  answer(0, [first, first])
  await Promise.all([ask('M'), ask('C')])

  expect(bridge.mock.lastCall?.[2]).toEqual({
    ReceiverWalletID: '',
    ReceiverWalletType: 'C',
    TransID: '206',
    isBank: '0',
  })
  expect(store.getState().participants).toMatchObject({
    mobileParticipants: [first, second],
    corporateParticipants: [second, first],
    loading: false,
  })
})
