import { t } from '../../../i18n'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { useStepPage } from '../useStepPage'

export function WorkInformation() {
  const page = useStepPage('WorkInformation')
  return (
    <FormScreen
      isPart
      heading={t('NewRegistration.AboutWork')}
      footer={<VQButton type="solid" title={t('NewRegistration.Next')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
