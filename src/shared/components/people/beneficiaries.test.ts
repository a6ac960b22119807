import { expect, test } from 'vitest'
import { beneficiariesOf, byLastPayment, labelOf } from './beneficiaries'

const favourite = (favoriteContent: string, billName = '', favType = '1') => ({
  requestId: '',
  favoriteContent,
  billName,
  favType,
  billerId: '',
  billerNumber: '',
  serviceType: '',
  billerName: '',
  servicesIdentity: '',
})

test('a favourite has the name of its contact, else its own, else its number', () => {
  const contacts = [
    { number: '962791234567', name: 'Sara Khalil', image: 'sara.jpg' },
    { number: '00962781234567', name: ' Abu-Ghazaleh' },
    // Another person's number with the same last digits as the fourth favourite.
    { number: '1771234567', name: 'John' },
  ]
  const favourites = [
    favourite('0791234567', 'Old name'),
    favourite('0781234567'),
    favourite('0770000001', 'Landlord'),
    favourite('0771234567'),
    favourite('4711', 'Power', '2'),
    favourite('00962790000009'),
  ]
  const tiles = beneficiariesOf(favourites, contacts, '1')
  expect(tiles.map(labelOf)).toEqual(['Sara', ' Abu-Gh...', 'Landlord', '0771234567', '0790000009'])
  // The server removes a favourite only under the number as it stored it.
  expect(tiles[4]?.contact).toBe('00962790000009')
  expect(tiles[0]?.image).toBe('sara.jpg')
  const latest = byLastPayment(tiles, ['0771234567', '0790000009', '0770000001'])
  expect(latest.map(({ phone }) => phone)).toEqual([
    '0771234567',
    '0790000009',
    '0770000001',
    '0791234567',
    '0781234567',
  ])
})
