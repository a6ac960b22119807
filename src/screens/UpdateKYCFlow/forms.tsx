import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { StreetField } from '../RegistrationFlow/StreetField'
import { classicUpdate } from './pages'
import { useWayBack } from './useWayBack'

/** Who the holder is. */
export function UKPersonalInformation() {
  const page = useDraftPage(classicUpdate, 'UKPersonalInformation')
  return (
    <FormScreen
      title={t('UpdateKYC.Title')}
      onBack={useWayBack()}
      heading={t('Registration.PersonalInfo')}
      footer={<VQButton type="solid" title={t('Registration.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}

const STREET = 'additionalInformation.addressNeighborhood'

/** Where the holder comes from and lives. */
export function UKAdditionalInformation() {
  const page = useDraftPage(classicUpdate, 'UKAdditionalInformation')
  return (
    <FormScreen
      title={t('UpdateKYC.Title')}
      onBack={useWayBack()}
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
              {...lookOf(page, STREET)}
              walletID={page.values.wallet_number}
              action="UpdateKYCStackScreen"
              title={t('Registration.PermanentAddressNeighborhood')}
            />
          ),
        }}
      />
    </FormScreen>
  )
}

type Page = ReturnType<typeof useDraftPage<typeof classicUpdate.draft.empty, string>>

/** How a field that the page draws by itself is asked. */
export function lookOf({ asked, values }: Pick<Page, 'asked' | 'values'>, name: string) {
  const field = asked.find((one) => one.name === name)
  const { placeholder } = { placeholder: undefined, ...field } as { placeholder?: string }
  return { placeholder, editable: field?.isEditable?.(values) }
}
