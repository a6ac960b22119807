import { beforeEach, expect, test, vi } from 'vitest'
import { httpClient } from '../services/core/httpClient'
import * as cardSlices from './cardSlices'
import * as contentSlices from './contentSlices'
import * as creditCardLookups from './creditCardLookups'
import * as paymentSlices from './paymentSlices'
import * as classicLookups from './classicLookups'
import * as remittanceSlices from './remittanceSlices'
import { forgetHolder, forgetTexts } from './slices'
import { persistWhitelist, store } from './store'

const { allCards, fetchCreditCards, fetchRudazaCardsList, fetchUserBalance } = cardSlices
const { fetchParticipants } = paymentSlices
/** The state with the lists, which the type of the store does not include. */
const state = () => store.getState() as unknown as Record<string, Record<string, unknown>>

vi.mock('../services/core/httpClient', async (original) => ({
  ...(await original<object>()),
  httpClient: { get: vi.fn(), post: vi.fn() },
}))
const { get, post } = vi.mocked(httpClient)

/** A reply of the bridge. */
const reply = (Response: number, Data?: unknown) => ({
  data: JSON.stringify({ Response, Msg: '', Data }),
})
const answer = (Response: number, Data?: unknown) =>
  post.mockResolvedValueOnce(reply(Response, Data))

beforeEach(() => {
  post.mockReset()
  store.dispatch(forgetHolder())
})

test('nothing of the holder is stored unencrypted', () => {
  const before = state()
  // Replaces every record that belongs to the holder.
  store.dispatch(forgetHolder())
  for (const key of persistWhitelist) expect(state()[key], key).toBe(before[key])
})

test('the store holds the lists of every module that was loaded', () => {
  const made = fetches.map(({ reducerPath }) => reducerPath)
  expect(Object.keys(state())).toEqual(expect.arrayContaining(made))
  expect(state()).toMatchObject(
    Object.fromEntries(persistWhitelist.map((key) => [key, { loading: false }])),
  )
})

const badRows = [null, 5, 'text', [], {}, { requestId: null, name: null }, { name: {} }]
const coded = { TransactionType: '1', screenType: '1', InquiryType: '1' }
const fetches = [
  cardSlices,
  contentSlices,
  creditCardLookups,
  paymentSlices,
  classicLookups,
  remittanceSlices,
].flatMap((module) => Object.values(module).filter((part) => 'reads' in part))

test.each(fetches.map((part) => [part.reducerPath, part] as const))(
  'malformed replies leave the list %s as it was',
  async (key, fetch) => {
    const slice = () => state()[key]!
    const ask = () => store.dispatch(fetch(coded as never) as never) as Promise<unknown>
    const fields = Object.keys(fetch.reads).filter((field) => field !== 'asked')
    const before = fields.map((field) => slice()[field])

    // An empty wallet's balance may be left out.
    for (const rows of [badRows, 'text', ...(key === 'userBalance' ? [] : [{}])]) {
      const data = { data: { items: rows }, succeeded: true }
      get.mockResolvedValue(key === 'favorite' ? { ...data, data: rows } : data)
      post.mockImplementation(async (path) => (path.startsWith('MW') ? reply(1, rows) : data))
      await ask()
      expect(fields.map((field) => slice()[field])).toEqual(before)
    }
    expect(slice()).toMatchObject({ loading: false })
  },
)

test('the balance stays until a new one was fetched', async () => {
  const balance = () => state().userBalance!
  expect(balance().userBalance).toBeNaN()
  answer(1, { errorDescriptionField: '0.500' })
  expect(await store.dispatch(fetchUserBalance())).toMatchObject({ data: '0.500' })
  for (const [response, data] of [
    [0, { errorDescriptionField: '9' }],
    [1, { errorDescriptionField: 'none' }],
  ] as const) {
    answer(response, data)
    await store.dispatch(fetchUserBalance.refetch())
    expect(balance()).toMatchObject({ userBalance: '0.500', loading: false, trouble: '' })
  }
  answer(1, null)
  await store.dispatch(fetchUserBalance.refetch())
  expect(balance()).toMatchObject({ userBalance: '0' })
})

const card = { CardNumber: '1', ExpiryDate: '', NameOnCard: '', Status: '', Program: '' }
const before = [{ ...card, CardNumber: '0' }]
test.each([
  [1, [card], [card], [card]],
  [1, [], null, []],
  [2, [card], null, [card]],
  [1, undefined, null, []],
  [0, [card], [], [card]],
  [0, [], [], []],
  [0, undefined, [], before],
])('card lists of a reply %s with %j', async (response, data, prepaid, credit) => {
  answer(1, before)
  answer(response, data)
  answer(response, data)
  await store.dispatch(fetchCreditCards(allCards))
  await store.dispatch(fetchCreditCards(allCards))
  await store.dispatch(fetchRudazaCardsList(allCards))
  expect(state().creditCardsList!.CreditCardsList).toEqual(credit)
  expect(state().rudazaCardList!.RudazaCardList).toEqual(prepaid)
})

test('one action fetches three lists: people, banks and companies', async () => {
  const [first, second] = [
    { Value: '1', Txt: 'A' },
    { Value: '2', Txt: 'B' },
  ]
  const ask = (ReceiverWalletType: string, isBank = '0') =>
    store.dispatch(
      fetchParticipants({ ReceiverWalletType, TransactionType: '206=>MerchantPayment', isBank }),
    )
  answer(1, [first, second])
  await ask('M')
  answer(1, [second, second])
  await ask('M', '1')
  answer(1, [second, first])
  await ask('C')
  answer(1, [first])
  await ask('M')
  answer(0, [first, first])
  await ask('C')
  expect(state().participants).toMatchObject({
    mobileParticipants: [first, second],
    bankParticipants: [second, second],
    corporateParticipants: [second, first],
    loading: false,
    trouble: '',
  })
  // Their names are in the language of the request.
  store.dispatch(forgetTexts())
  expect(state().participants).toMatchObject({ mobileParticipants: [], bankParticipants: [] })
})
