import {
  getLocationByType,
  type LocationTypeItem,
  type NearbyLocation,
} from '../../services/locations'
import type { City } from './cities'

export const serviceTypes = [
  { name: 'Cash In', value: 'cashIn' },
  { name: 'Cash Out', value: 'cashOut' },
] as const

/** What the filter sheet hands over. */
export type NearbyFilterChoice = {
  city?: City
  service: (typeof serviceTypes)[number][]
  type: LocationTypeItem[]
}

/**
 * The locations of the chosen types that lie in the city and offer every chosen service. Without a
 * type there are none.
 */
export async function filterLocations({ city, service, type }: NearbyFilterChoice) {
  const ofTypes = await Promise.all(type.map(({ requestId }) => getLocationByType(requestId)))
  return ofTypes
    .flatMap((rows) => rows ?? [])
    .filter(
      (row: NearbyLocation) =>
        service.every(({ value }) => row[value]) &&
        (!city || row.city.toLowerCase() === city.name.toLowerCase()),
    )
}
