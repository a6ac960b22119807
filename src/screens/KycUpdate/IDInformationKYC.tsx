import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { useDraftPage } from '../../shared/useDraftPage'
import { nextStop } from './captures'
import { KnownCard } from './KnownCard'
import { papersRows } from './known'
import { kycUpdate } from './pages'
import type { KycUpdateStackRoutes } from './routes'

/** The holder's papers, and the way to what must be captured of them. */
export function IDInformationKYC({
  navigation,
}: ScreenProps<'IDInformationKYC', KycUpdateStackRoutes>) {
  const page = useDraftPage(kycUpdate, 'IDInformationKYC', {
    onSubmit: (answers) => navigation.navigate(nextStop(answers)),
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
