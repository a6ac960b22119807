import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { asksGrossAlone } from './inquiry'
import { KnownCard } from './KnownCard'
import { knownRows } from './known'
import { useSection } from './useSection'

/** What the holder does and earns; or, beside what is known, only how much. */
export function IncomeInformationKYC() {
  const page = useSection('IncomeInformationKYC')
  return (
    <FormScreen
      heading={t('UpdateKYCNew.IncomeInformation')}
      footer={<VQButton type="solid" title={page.button} onPress={page.submit} />}
    >
      {asksGrossAlone(page.values) && <KnownCard rows={knownRows.IncomeInformation} />}
      <FormFields asked={page.asked} form={page} />
    </FormScreen>
  )
}
