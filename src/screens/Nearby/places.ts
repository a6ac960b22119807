import { localized, t } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'

export const placeName = ({ title }: NearbyLocation) => localized(title) || t('NearBy.Location')

/** False for locations without coordinates. */
export const hasPlace = ({ latitude, longitude }: NearbyLocation) => !!latitude && !!longitude

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** The distance between two places in metres, in a straight line over the ground. */
function distanceBetween(one: Position, other: Position) {
  const width = radians(other.longitude - one.longitude)
  const height = radians(other.latitude - one.latitude)
  const across = Math.cos(radians(one.latitude)) * Math.cos(radians(other.latitude))
  const half = Math.sin(height / 2) ** 2 + across * Math.sin(width / 2) ** 2
  return 2 * 6_371_000 * Math.asin(Math.sqrt(half))
}

/** Distance from the holder to a location, such as "350 m" or "2.4 km". */
export function distanceText(location: NearbyLocation, position?: Position) {
  if (!position || !hasPlace(location)) return ''
  const metres = distanceBetween(position, location)
  return metres < 995
    ? t('NearBy.Metres', { distance: Math.round(metres / 10) * 10 })
    : t('NearBy.Kilometres', { distance: (metres / 1000).toFixed(metres < 9950 ? 1 : 0) })
}

/** Sorts by distance. Without the holder's position the order is kept. */
export const sortByDistance = (locations: NearbyLocation[], position?: Position) =>
  position
    ? [...locations].sort(
        (one, other) => distanceBetween(position, one) - distanceBetween(position, other),
      )
    : locations
