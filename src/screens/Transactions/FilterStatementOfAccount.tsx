import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { DateRange } from '../../shared/components/fields/DateRange'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { DaysHeading } from './DaysHeading'
import { noDays, statementDay } from './statementDays'

/** Asks for the first and the last day of a statement. */
export function FilterStatementOfAccount({
  navigation,
  route,
}: ScreenProps<'FilterStatementOfAccount'>) {
  const { field, set, submit } = useForm({
    initial: noDays,
    fields: { fromDate: statementDay(), toDate: statementDay() },
    onSubmit({ fromDate, toDate }) {
      route.params.onItemSelected(fromDate, toDate)
      navigation.goBack()
    },
  })
  return (
    <FormScreen
      title={t('Transactions.SelectStatementDate')}
      footer={
        <VQButton type="solid" title={t('Transactions.DownloadStatement')} onPress={submit} />
      }
    >
      <DaysHeading title={t('Transactions.SelectDate')} onClear={() => set(noDays)} />
      <DateRange from={field('fromDate')} to={field('toDate')} />
    </FormScreen>
  )
}
