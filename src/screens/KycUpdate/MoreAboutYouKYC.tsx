import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { KnownCard } from './KnownCard'
import { knownRows } from './known'
import { useSection } from './useSection'

/** Asks the last questions, and has the holder confirm all answers. */
export function MoreAboutYouKYC() {
  const page = useSection('MoreAboutYouKYC')
  return (
    <FormScreen
      heading={t('UpdateKYCNew.MoreAboutYou')}
      footer={<VQButton type="solid" title={page.button} onPress={page.submit} />}
    >
      <KnownCard rows={knownRows.MoreAboutYou} />
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
