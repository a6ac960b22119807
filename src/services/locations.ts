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

/** A place where the holder gets at cash. */
const location = record({
  requestId: nonEmptyText,
  title: bothLanguages,
  address: optionalBothLanguages,
  /** As the client's table of cities has it, in capitals or not. */
  city: optionalText,
  /** Both are 0 for a place that is not measured yet. */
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
