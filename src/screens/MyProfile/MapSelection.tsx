import type { ScreenProps } from '../../navigation/routes'
import { MapPicker } from '../pickers/MapPicker'
import type { ProfileStackRoutes } from './routes'

/** Lets the holder pick a place on the map, and passes it to the screen that opened this one. */
export default function MapSelection({
  navigation,
  route: { params },
}: ScreenProps<'MapSelection', ProfileStackRoutes>) {
  return (
    <MapPicker
      start={params.currentLocation}
      onPicked={(position) => {
        params.setSelectedLocation?.(position)
        navigation.goBack()
      }}
      onLeave={navigation.goBack}
    />
  )
}
