import type { ScreenProps } from '../../../navigation/routes'
import { useDraft } from '../../../shared/useDraft'
import { MapPicker } from '../../pickers/MapPicker'
import { registration } from '../pages'
import type { RegistrationStackRoutes } from '../routes'

/** The map on which the applicant picks an address. */
export function MapSelection({
  navigation,
  route,
}: ScreenProps<'MapSelection', RegistrationStackRoutes>) {
  const { currentLocation, setSelectedLocation, sourceScreen } = route.params
  const { values } = useDraft(registration.draft)
  return (
    <MapPicker
      start={currentLocation}
      asker={{ action: sourceScreen, walletID: values.wallet_number }}
      onPicked={(position, address) => {
        setSelectedLocation(position, address)
        navigation.goBack()
      }}
      onLeave={navigation.goBack}
    />
  )
}
