import { expect, test } from 'vitest'
import type { NearbyLocation } from '../../services/locations'
import { citiesLocation } from './cities'
import { filterLocations, serviceTypes } from './filterLocations'

const locations = [
  { requestId: 'both', city: 'IRBID', cashIn: true, cashOut: true },
  { requestId: 'in', city: 'Irbid', cashIn: true, cashOut: false },
  { requestId: 'far', city: 'Aqaba', cashIn: true, cashOut: true },
] as NearbyLocation[]

const [cashIn, cashOut] = serviceTypes
const city = citiesLocation.find(({ name }) => name === 'Irbid')

test.each([
  ['a city', { service: [], city }, ['both', 'in']],
  ['a service', { service: [cashOut] }, ['both', 'far']],
  ['both services in a city', { service: [cashOut, cashIn], city }, ['both']],
])('%s', (_, choice, ids) =>
  expect(filterLocations(choice, locations).map(({ requestId }) => requestId)).toEqual(ids),
)
