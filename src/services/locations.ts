import {
  bothLanguages,
  nonEmptyText,
  flag,
  number,
  or,
  record,
  optionalText,
  optionalBothLanguages,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

const coordinate = or(number, 0)

/** A place where the holder can deposit or withdraw cash. */
const location = record({
  requestId: nonEmptyText,
  title: optionalBothLanguages,
  address: optionalBothLanguages,
  /** The city, spelled as in the client's own list of cities except for upper and lower case. */
  city: optionalText,
  /** Both are 0 for a place without a known position. */
  latitude: coordinate,
  longitude: coordinate,
  mainImage: optionalText,
  openHours: optionalText,
  cashIn: or(flag, false),
  cashOut: or(flag, false),
})
export type NearbyLocation = ReadBy<typeof location>

const locationType = record({
  requestId: nonEmptyText,
  name: bothLanguages,
  mainImage: optionalText,
})
export type LocationTypeItem = ReadBy<typeof locationType>

/** The locations of a type, by its `requestId`, or all. */
export const getLocationByType = (type = '') =>
  CrudService.Get('Locations', location, { sortingField: 'city' }, 0, 2000, type)

export const getLocationTypes = () => CrudService.Get('LocationTypes', locationType)
