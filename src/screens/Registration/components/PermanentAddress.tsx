import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { awayAsked } from '../asked/address'
import { placeOf } from '../pages'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** Where somebody lives abroad. No step leads here: it is for those whom another screen sends. */
export function PermanentAddress() {
  const goOn = () => page.navigation.setParams({ customIndex: placeOf('WorkInformation') })
  const page = useStepPage('PermanentAddress', goOn, awayAsked())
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
