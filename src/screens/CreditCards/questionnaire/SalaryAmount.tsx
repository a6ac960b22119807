import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { FormFields } from '../../../shared/components/fields/FormFields'
import { useDraftPage } from '../../../shared/useDraftPage'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'
import { questionnaire } from './pages'

/** Asks for the applicant's salary. */
export function SalaryAmount({ navigation }: ScreenProps<'SalaryAmount', RequestRoutes>) {
  const page = useDraftPage(questionnaire, 'SalaryAmount')
  return (
    <CardPage
      onBack={navigation.goBack}
      heading={t('CreditCards.Salary')}
      button={t('CreditCards.LetsGo')}
      disabled={!page.values.monthlySalary}
      onPress={page.submit}
    >
      <FormFields asked={page.asked} form={page} />
    </CardPage>
  )
}
