import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { hasPhotos } from '../papersPhotos'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** Asks with which documents the applicant proves the identity. The camera comes next. */
export function NationalityInfo() {
  const page = useStepPage('NationalityInfo', (answers) => {
    // Keep a card that was scanned while the registry was down. `CustomerInfo` looks it up again.
    const isCardKept = answers.isRegistryDown && hasPhotos(answers)
    page.change({ isRegistryDown: false })
    page.navigation.navigate(
      isCardKept ? 'FaceCameraRegisitrtionCamera' : 'ScreenRegistationCamera',
    )
  })
  return (
    <StepForm
      heading={t('NewRegistration.ScanYourID')}
      text={t('NewRegistration.ScanYourIDDec')}
      button={t('NewRegistration.ScanId')}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={page} />
    </StepForm>
  )
}
