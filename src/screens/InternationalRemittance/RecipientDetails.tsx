import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { remittance } from './pages'

/** Asks for the receiver's names and nationality. */
export function RecipientDetails() {
  const page = useDraftPage(remittance, 'RecipientDetails')
  return (
    <FormScreen
      title={t('IRFlow.RecipientDetails')}
      heading={t('IRFlow.RecipientDetails')}
      footer={<VQButton type="solid" title={t('IRFlow.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
