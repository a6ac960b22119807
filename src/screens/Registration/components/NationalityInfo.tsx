import { t } from '../../../i18n'
import { VQButton } from '../../../shared/components/buttons/VQButton'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { FormScreen } from '../../../shared/components/pages/FormScreen'
import { hasPhotos } from '../papersPhotos'
import { useStepPage } from '../useStepPage'

/** What an applicant proves the identity with. The camera comes next. */
export function NationalityInfo() {
  const page = useStepPage('NationalityInfo', (answers) =>
    // Whoever has come back from the camera needn't do everything again.
    page.navigation.navigate(
      hasPhotos(answers) ? 'FaceCameraRegisitrtionCamera' : 'ScreenRegistationCamera',
    ),
  )
  return (
    <FormScreen
      isPart
      heading={t('NewRegistration.ScanYourID')}
      text={t('NewRegistration.ScanYourIDDec')}
      footer={<VQButton type="solid" title={t('NewRegistration.ScanId')} onPress={page.submit} />}
    >
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
