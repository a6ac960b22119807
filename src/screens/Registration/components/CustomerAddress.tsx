import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { MapPreview } from '../../pickers/MapPreview'
import { AMMAN, useFoundAddress } from '../../pickers/useFoundAddress'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** Asks for the applicant's address in Jordan. */
export function CustomerAddress() {
  const page = useStepPage('CustomerAddress')
  const { wallet_number: walletID, homePosition } = page.values
  const { isFinding, pick } = useFoundAddress({
    asker: { action: 'MainCustomerAddress', walletID },
    now: () => page.now().customerAddress,
    onFound: (position, { city, street }) =>
      page.change(({ customerAddress }) => ({
        homePosition: position,
        customerAddress: { ...customerAddress, city, street },
      })),
  })
  const place = homePosition ?? AMMAN
  return (
    <StepForm
      heading={t('NewRegistration.KnowYouBetter')}
      text={t('NewRegistration.Jordan Address')}
      button={t('NewRegistration.Next')}
      onPress={page.submit}
    >
      <MapPreview
        place={place}
        isFinding={isFinding}
        onPress={() =>
          page.navigation.navigate('MapSelection', {
            currentLocation: place,
            setSelectedLocation: (...picked) => void pick(...picked),
            sourceScreen: 'CustomerAddress',
          })
        }
      />
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
