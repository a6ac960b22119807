import { expect, test } from 'vitest'
import type { FavoriteRecord } from '../services/favouriteRecord'
import { billInquiryData } from './billers'

const services = [
  { requestId: 's1', billerRQid: 'b1', serviceType: 'Power', type: 'Postpaid' },
  { requestId: 's2', billerRQid: 'b1', serviceType: 'Meter', type: 'Prepaid' },
  { requestId: 's3', billerRQid: 'b1', serviceType: 'Games', type: 'Prepaid' },
  // Another biller with the same type of service.
  { requestId: 's4', billerRQid: 'b2', serviceType: 'Water', type: 'Postpaid' },
]
const catalogue = {
  billers: { asked: '', billers: [{ code: '12', requestId: 'b1' }] },
  billersServices: { asked: '', billersServices: services },
  billersServicesOptions: {
    asked: '',
    billersServicesOptions: [
      { billerServicesRQid: 's3', identifier: 'gold' },
      { billerServicesRQid: 's1', identifier: 'gold' },
    ],
  },
}

test.each([
  ['a post-paid bill', 'Power', '', { type: 1, Service: { requestId: 's1' } }],
  ['a pre-paid one of any amount', 'Meter', '', { type: 2, Service: { requestId: 's2' } }],
  ['a pre-paid option', 'Games', 'gold', { type: 3, Service: { identifier: 'gold' } }],
  ['an option that is gone', 'Games', 'silver', undefined],
  ['a service that is gone', 'Water', '', undefined],
])('%s opens its own inquiry', (_, serviceType, servicesIdentity, inquiry) => {
  const favourite = { billerId: '12', billerNumber: '77', serviceType, servicesIdentity }
  const result = billInquiryData(catalogue, favourite as FavoriteRecord)
  if (inquiry) expect(result).toMatchObject({ billerNumber: '77', ...inquiry })
  else expect(result).toBeUndefined()
})
