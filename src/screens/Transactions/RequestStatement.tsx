import { t } from '../../i18n'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { DateRange } from '../../shared/components/fields/DateRange'
import { AppText } from '../../shared/components/content/AppText'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ink, space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { dayText, jordanNow } from '../../utils/dates'
import { DaysHeading } from './DaysHeading'
import { noDays, statementDay } from './statementDays'
import { useStatement } from './useStatement'

type Duration = { id: string; Txt: string }

const initial = { langauge: 'english', selectPeriod: null as Duration | null, ...noDays }

/** Requests a statement in a chosen language, between two dates or for the last months. */
export function RequestStatement() {
  const { request, isBusy } = useStatement()
  const { field, set, submit } = useForm({
    initial,
    fields: { fromDate: statementDay(), toDate: statementDay() },
    onSubmit: ({ fromDate, toDate, langauge }) =>
      void request({ fromDate, toDate, languageID: langauge === 'english' ? '1' : '2' }),
  })
  const durations = ([1, 2, 3, 4, 5, 6] as const).map((months, index) => ({
    id: String(index),
    Txt: t(`TransactionHistory.Months${months}`),
  }))
  const pickDuration = (selectPeriod: Duration) => {
    const today = jordanNow()
    const months = Number(selectPeriod.id) + 1
    set({
      selectPeriod,
      fromDate: dayText(today.subtract(months, 'month')),
      toDate: dayText(today),
    })
  }
  return (
    <FormScreen
      title={t('TransactionHistory.SOA')}
      footer={
        <VQButton
          type="solid"
          title={t('TransactionHistory.apply')}
          loading={isBusy}
          onPress={submit}
        />
      }
    >
      <ChoiceField
        isRow
        title={t('TransactionHistory.language')}
        options={[
          { value: 'english', text: t('TransactionHistory.English') },
          { value: 'arabic', text: t('TransactionHistory.Arabic') },
        ]}
        {...field('langauge')}
      />
      <DaysHeading title={t('TransactionHistory.selectDate')} onClear={() => set(initial)} />
      <DateRange from={field('fromDate')} to={field('toDate')} />
      <AppText size="label" color={ink.soft} mb={space.m}>
        {t('TransactionHistory.period')}
      </AppText>
      <PickField
        title={t('TransactionHistory.duration')}
        placeholder={t('TransactionHistory.Months3')}
        rows={durations}
        show="Txt"
        {...field('selectPeriod')}
        onChange={pickDuration}
      />
    </FormScreen>
  )
}
