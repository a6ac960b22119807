import type { LocationTypeItem, NearbyLocation } from '../../services/locations'
import { isIn, type City } from './cities'

export const serviceTypes = [
  { name: 'Cash In', value: 'cashIn' },
  { name: 'Cash Out', value: 'cashOut' },
] as const

/** Choice in the filter sheet. */
export type NearbyFilterChoice = {
  city?: City
  service: (typeof serviceTypes)[number][]
  type: LocationTypeItem[]
}

/** Returns the locations in the chosen city that offer all chosen services. */
export const filterLocations = (
  { city, service }: Pick<NearbyFilterChoice, 'city' | 'service'>,
  locations: NearbyLocation[],
) =>
  locations.filter(
    (location) => service.every(({ value }) => location[value]) && (!city || isIn(location, city)),
  )
