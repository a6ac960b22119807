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
 * The locations of the chosen types that lie in the city and offer every chosen service. A service
 * alone is looked for in `all`; a city alone is only a place to look at.
 */
export async function filterLocations(
  { city, service, type }: NearbyFilterChoice,
  all: NearbyLocation[],
) {
  const ofTypes = await Promise.all(type.map(({ requestId }) => getLocationByType(requestId)))
  if (!type.length && service.length) ofTypes.push(all)
  return ofTypes
    .flatMap((rows) => rows ?? [])
    .filter(
      (row: NearbyLocation) =>
        service.every(({ value }) => row[value]) &&
        (!city || row.city.toLowerCase() === city.name.toLowerCase()),
    )
}
