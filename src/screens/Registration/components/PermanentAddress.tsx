import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { foreignAddressAsked } from '../asked/address'
import { stepIndex } from '../pages'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** Asks for an address abroad. No step leads here, but another screen may open it. */
export function PermanentAddress() {
  const goOn = () => page.navigation.setParams({ customIndex: stepIndex('WorkInformation') })
  const page = useStepPage('PermanentAddress', goOn, foreignAddressAsked())
  const isAbroad = page.values.isResidance === '0'
  return (
    <StepForm
      heading={t('NewRegistration.KnowYouBetter')}
      text={t(`NewRegistration.${isAbroad ? 'YourPermanentAddress' : 'YourCurrentAddress'}`)}
      button={t('NewRegistration.Next')}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
