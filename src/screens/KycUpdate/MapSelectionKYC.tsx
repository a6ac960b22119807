import type { ScreenProps } from '../../navigation/routes'
import { MapPicker } from '../pickers/MapPicker'
import type { KycUpdateStackRoutes } from './routes'

/** The map on which the holder picks an address. */
export function MapSelectionKYC({
  navigation,
  route,
}: ScreenProps<'MapSelectionKYC', KycUpdateStackRoutes>) {
  const { currentLocation, setSelectedLocation } = route.params
  return (
    <MapPicker
      start={currentLocation}
      onPicked={(position, address) => {
        setSelectedLocation(position, address)
        navigation.goBack()
      }}
      onLeave={navigation.goBack}
    />
  )
}
