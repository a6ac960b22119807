import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { holderNow } from '../../store/store'
import { MapPreview } from '../pickers/MapPreview'
import { AMMAN, useFoundAddress } from '../pickers/useFoundAddress'
import type { KycUpdateStackRoutes } from './routes'
import { useSection } from './useSection'

/** Asks for the holder's address in Jordan. */
export function AddressInformationKYC({
  navigation,
}: ScreenProps<'AddressInformationKYC', KycUpdateStackRoutes>) {
  const page = useSection('AddressInformationKYC')
  const { isFinding, pick } = useFoundAddress({
    asker: {
      screen: 'MapSelectionKYC',
      action: 'AddressInformationKYC',
      walletID: holderNow().walletId,
    },
    now: () => page.now().customerAddress,
    onFound: (position, { cityID: city, street }) =>
      page.change(({ customerAddress }) => ({
        homePosition: position,
        customerAddress: { ...customerAddress, city, street },
      })),
  })
  const place = page.values.homePosition ?? AMMAN
  const openMap = () =>
    navigation.navigate('MapSelectionKYC', {
      currentLocation: place,
      setSelectedLocation: (...picked) => void pick(...picked),
    })
  return (
    <FormScreen
      heading={t('UpdateKYCNew.AddressInformation')}
      text={t('UpdateKYCNew.JordanAddress')}
      footer={<VQButton type="solid" title={page.button} onPress={page.submit} />}
    >
      <MapPreview place={place} isFinding={isFinding} onPress={openMap} />
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
