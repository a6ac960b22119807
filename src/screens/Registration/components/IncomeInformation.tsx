import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

export function IncomeInformation() {
  const page = useStepPage('IncomeInformation')
  return (
    <StepForm
      heading={t('NewRegistration.IncomeInformation')}
      button={t('NewRegistration.Next')}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
