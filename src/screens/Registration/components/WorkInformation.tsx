import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

export function WorkInformation() {
  const page = useStepPage('WorkInformation')
  return (
    <StepForm
      heading={t('NewRegistration.AboutWork')}
      button={t('NewRegistration.Next')}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
