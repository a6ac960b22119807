import type { LocationTypeItem, NearbyLocation } from '../../services/locations'
import { isIn, type City } from './cities'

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

/** The locations that lie in the chosen city and offer every chosen service. */
export const filterLocations = (
  { city, service }: Pick<NearbyFilterChoice, 'city' | 'service'>,
  locations: NearbyLocation[],
) =>
  locations.filter(
    (location) => service.every(({ value }) => location[value]) && (!city || isIn(location, city)),
  )
