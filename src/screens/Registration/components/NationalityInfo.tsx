import { t } from '../../../i18n'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { hasPhotos } from '../papersPhotos'
import { useStepPage } from '../useStepPage'
import { StepForm } from './StepForm'

/** What an applicant proves the identity with. The camera comes next. */
export function NationalityInfo() {
  const page = useStepPage('NationalityInfo', (answers) => {
    // A card that the registry couldn't look up is good: the registry is asked again after the face.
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
