/*
 * Asks the remaining questions of the registration, drawing them from the list the draft page
 * hands over. Answers live in the draft, and Next submits the page as a whole. The street gets its
 * own field, which can fill itself in from the phone's position.
 */
import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'
import { StreetField } from './StreetField'

/**
 * Used both as the key in own and as the draft path, so the two can't drift apart.
 */
const STREET = 'additionalInformation.addressNeighborhood'

export function AdditionalInformation() {
  const page = useDraftPage(classicRegistration, 'AdditionalInformation')
  return (
    <FormScreen
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.AdditionalInfo')}
      footer={<VQButton type="solid" title={t('Registration.Next')} onPress={page.submit} />}
    >
      <FormFields
        asked={page.asked}
        form={page}
        own={{
          [STREET]: (
            <StreetField
              {...page.field(STREET)}
              title={t('Registration.PermanentAddressNeighborhood')}
              walletID={page.values.wallet_number}
            />
          ),
        }}
      />
    </FormScreen>
  )
}
