import { expect, test, vi } from 'vitest'
import { done, unknown } from '../services/core/answer'
import type { FavoriteRecord } from '../services/favouriteRecord'
import { forgetTexts } from '../store/slices'
import { store } from '../store/store'
import { findInquiry } from './billers'

const catalogue = {
  getBillers: [{ code: '12', requestId: 'b1' }],
  getBillerServices: [
    { requestId: 's1', billerRQid: 'b1', serviceType: 'Power', type: 'Postpaid' },
    { requestId: 's2', billerRQid: 'b1', serviceType: 'Meter', type: 'Prepaid' },
    { requestId: 's3', billerRQid: 'b1', serviceType: 'Games', type: 'Prepaid' },
    // Another biller with the same type of service.
    { requestId: 's4', billerRQid: 'b2', serviceType: 'Water', type: 'Postpaid' },
  ],
  getServiceOptions: [
    { billerServicesRQid: 's3', identifier: 'gold' },
    { billerServicesRQid: 's1', identifier: 'gold' },
  ],
}
const server = vi.hoisted(() => ({ answer: async (_list: string): Promise<unknown> => undefined }))
vi.mock('../services/billers', async (original) => ({
  ...(await original<object>()),
  getBillers: () => server.answer('getBillers'),
  getBillerServices: () => server.answer('getBillerServices'),
  getServiceOptions: () => server.answer('getServiceOptions'),
}))

const opens = (type: number, Service: object) => done({ type, Service, billerNumber: '77' })
const gone = { outcome: 'refused' }

test.each([
  ['a postpaid bill', 'Power', '', '', opens(1, { requestId: 's1' })],
  ['a postpaid bill without the options', 'Power', '', 'getServiceOptions', opens(1, {})],
  ['a prepaid one of any amount', 'Meter', '', '', opens(2, { requestId: 's2' })],
  ['a prepaid option', 'Games', 'gold', '', opens(3, { identifier: 'gold' })],
  ['an option that is gone', 'Games', 'silver', '', gone],
  ['a service that is gone', 'Water', '', '', gone],
  // Any amount could be paid for it if missing options counted as none.
  ['a prepaid service without the options', 'Games', 'gold', 'getServiceOptions', unknown],
  ['a bill without the services', 'Power', '', 'getBillerServices', unknown],
])('the inquiry of %s', async (_, serviceType, servicesIdentity, lost, inquiry) => {
  store.dispatch(forgetTexts())
  server.answer = async (list) =>
    list === lost ? unknown : done(catalogue[list as keyof typeof catalogue])
  const bill = { billerId: '12', billerNumber: '77', serviceType, servicesIdentity }
  expect(await findInquiry(bill as FavoriteRecord)).toMatchObject(inquiry)
})

test('a biller that is newer than the kept list is found', async () => {
  store.dispatch(forgetTexts())
  const known = { ...catalogue, getBillers: [{ code: '11', requestId: 'b0' }] }
  server.answer = async (list) => done(known[list as keyof typeof known])
  const bill = { billerId: '12', billerNumber: '77', serviceType: 'Power' } as FavoriteRecord
  expect(await findInquiry(bill)).toMatchObject(gone)
  known.getBillers = catalogue.getBillers
  vi.setSystemTime(Date.now() + 600_000)
  expect(await findInquiry(bill)).toMatchObject(opens(1, {}))
  vi.useRealTimers()
})

test('a bill is still offered when a language switch drops the lists that are being fetched', async () => {
  store.dispatch(forgetTexts())
  let switches = 1
  server.answer = async (list) => {
    if (switches-- > 0) store.dispatch(forgetTexts())
    return done(catalogue[list as keyof typeof catalogue])
  }
  const bill = { billerId: '12', billerNumber: '77', serviceType: 'Power' }
  expect(await findInquiry(bill as FavoriteRecord)).toMatchObject(opens(1, {}))
})
