import { t } from '../../i18n'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { FormFields } from '../../shared/components/fields/FormFields'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { asksGrossAlone } from './inquiry'
import { KnownCard } from './KnownCard'
import { knownRows } from './known'
import { useSection } from './useSection'

/** Asks for the holder's work and income, or for the gross income alone below the known data. */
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
