import { t } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { distanceBetween } from '../../utils/distance'

/** Some locations are not measured yet. */
export const hasPlace = ({ latitude, longitude }: NearbyLocation) => !!latitude && !!longitude

/** How far a location is from the holder: "350 m", "2.4 km". */
export function distanceText(location: NearbyLocation, position?: Position) {
  if (!position || !hasPlace(location)) return ''
  const metres = distanceBetween(position, location)
  return metres < 995
    ? t('NearBy.Metres', { distance: Math.round(metres / 10) * 10 })
    : t('NearBy.Kilometres', { distance: (metres / 1000).toFixed(metres < 9950 ? 1 : 0) })
}

/** The nearest first; without a position they stay as they are. */
export const sortByDistance = (locations: NearbyLocation[], position?: Position) =>
  position
    ? [...locations].sort(
        (one, other) => distanceBetween(position, one) - distanceBetween(position, other),
      )
    : locations
