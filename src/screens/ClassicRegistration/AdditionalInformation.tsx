import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'
import { FieldsWithStreet } from './FieldsWithStreet'

export function AdditionalInformation() {
  const page = useDraftPage(classicRegistration, 'AdditionalInformation')
  return (
    <FormScreen
      title={t('Registration.OnlineRegistration')}
      heading={t('Registration.AdditionalInfo')}
      footer={<VQButton type="solid" title={t('Registration.Next')} onPress={page.submit} />}
    >
      <FieldsWithStreet page={page} />
    </FormScreen>
  )
}
