import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { firstCaptureScreen } from './captures'
import { KnownCard } from './KnownCard'
import { papersRows } from './known'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

/** Shows the holder's ID data. "Next" opens the first screen that captures something. */
export function IDInformationKYC({
  navigation,
}: ScreenProps<'IDInformationKYC', KycUpdateStackRoutes>) {
  const page = useDraftPage(kycUpdate, 'IDInformationKYC', {
    onSubmit: (answers) => navigation.navigate(firstCaptureScreen(answers)),
  })
  return (
    <FormScreen
      heading={t('UpdateKYCNew.IDInformation')}
      footer={<VQButton type="solid" title={t('UpdateKYCNew.Next')} onPress={page.submit} />}
    >
      <KnownCard rows={papersRows} />
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
