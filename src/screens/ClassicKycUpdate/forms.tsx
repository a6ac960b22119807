import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { FieldsWithStreet } from '../ClassicRegistration/FieldsWithStreet'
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
      <FieldsWithStreet page={page} />
    </FormScreen>
  )
}
