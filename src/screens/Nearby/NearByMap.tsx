import Banknote from 'lucide/dist/esm/icons/banknote.mjs'
import Store from 'lucide/dist/esm/icons/store.mjs'
import { useMemo } from 'react'
import type { Position } from '../../platform/location/types'
import { Map } from '../../platform/map'
import type { NearbyLocation } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { hasPlace, placeName } from './places'

type Props = {
  focus: Position
  locations: NearbyLocation[]
  selected?: NearbyLocation
  position?: Position
  onMarkerPress: (location: NearbyLocation) => void
  onPress: () => void
}

export function NearByMap({ locations, selected, onMarkerPress, ...map }: Props) {
  const markers = useMemo(
    () =>
      locations.filter(hasPlace).map((location) => ({
        latitude: location.latitude,
        longitude: location.longitude,
        id: location.requestId,
        title: placeName(location),
        // Agents and shops take deposits, cash machines only pay out.
        icon: location.cashIn ? Store : Banknote,
        color: location.cashIn ? AppColors.appBlue : AppColors.outlineBlue,
      })),
    [locations],
  )
  return (
    <Map
      {...map}
      markers={markers}
      selected={selected?.requestId}
      onMarkerPress={(id) => {
        const pressed = locations.find(({ requestId }) => requestId === id)
        if (pressed) onMarkerPress(pressed)
      }}
    />
  )
}
