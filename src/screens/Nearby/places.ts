import { localized, t } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { distanceBetween } from '../../utils/distance'

export const placeName = ({ title }: NearbyLocation) => localized(title) || t('NearBy.Location')

/** False for locations without coordinates. */
export const hasPlace = ({ latitude, longitude }: NearbyLocation) => !!latitude && !!longitude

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
