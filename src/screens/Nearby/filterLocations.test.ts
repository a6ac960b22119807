import { expect, test, vi } from 'vitest'
import type { LocationTypeItem, NearbyLocation } from '../../services/locations'
import { filterLocations, serviceTypes, type NearbyFilterChoice } from './filterLocations'

const rows = {
  agents: [
    { requestId: 'both', city: 'IRBID', cashIn: true, cashOut: true },
    { requestId: 'in', city: 'Irbid', cashIn: true, cashOut: false },
    { requestId: 'far', city: 'Aqaba', cashIn: true, cashOut: true },
  ],
  machines: [{ requestId: 'out', city: 'irbid', cashIn: false, cashOut: true }],
  lost: undefined,
}
vi.mock('../../services/locations', () => ({
  getLocationByType: async (type: keyof typeof rows) => rows[type],
}))

const type = (...names: string[]) => names.map((requestId) => ({ requestId }) as LocationTypeItem)
const [cashIn, cashOut] = serviceTypes
const city = { name: 'Irbid', location: { latitude: 32.5, longitude: 35.8 } }

const all = [
  { requestId: 'anywhere', cashIn: true },
  { requestId: 'machine', cashIn: false },
] as NearbyLocation[]

test.each<[string, NearbyFilterChoice, string[]]>([
  ['a city alone', { type: [], service: [], city }, []],
  ['a service alone', { type: [], service: [cashIn] }, ['anywhere']],
  [
    'types',
    { type: type('agents', 'lost', 'machines'), service: [] },
    ['both', 'in', 'far', 'out'],
  ],
  ['a city', { type: type('agents', 'machines'), service: [], city }, ['both', 'in', 'out']],
  [
    'both services',
    { type: type('agents', 'machines'), service: [cashOut, cashIn], city },
    ['both'],
  ],
])('%s', async (_, choice, ids) => {
  expect((await filterLocations(choice, all)).map(({ requestId }) => requestId)).toEqual(ids)
})
