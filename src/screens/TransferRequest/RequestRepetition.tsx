import dayjs from 'dayjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { DateField } from '../../shared/components/fields/DateField'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { PickField } from '../../shared/components/fields/PickField'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { useForm } from '../../shared/useForm'
import { fillTransferRequestForm } from '../../store/flowForms'
import { useAppDispatch, useAppSelector } from '../../store/store'
import { dayText } from '../../utils/dates'
import { required } from '../../utils/rules'
import { frequencies } from './frequencies'
import type { RequestStackRoutes } from './routes'

type Repetition = 'OneTime' | 'Recurring'
type Row = { Txt: string; value: string }

const times: Row[] = Array.from({ length: 11 }, (_, index) => {
  const value = String(index + 2)
  return { Txt: value, value }
})

/** Whether a group is asked once, and until when, or again and again, and from when on. */
export function RequestRepetition({
  navigation,
}: ScreenProps<'RequestRepetition', RequestStackRoutes>) {
  const dispatch = useAppDispatch()
  const request = useAppSelector(({ TransferRequest }) => TransferRequest.TransferRequestForm)
  const today = dayText(new Date())
  const last = dayText(dayjs().add(100, 'year'))

  const isOnce = ({ repetition }: { repetition: Repetition }) => repetition === 'OneTime'
  const isRepeated = (values: { repetition: Repetition }) => !isOnce(values)
  const { field, values, submit } = useForm({
    initial: {
      repetition: 'OneTime' as Repetition,
      expiryDate: '',
      frequency: null as Row | null,
      times: null as Row | null,
      startDate: '',
    },
    fields: {
      expiryDate: { isVisible: isOnce, rules: [required(t('RequestMoney.EnterExpiryDate'))] },
      frequency: { isVisible: isRepeated, rules: [required(t('RequestMoney.EnterLimitation'))] },
      times: { isVisible: isRepeated, rules: [required(t('RequestMoney.EnterRecurrences'))] },
      startDate: { isVisible: isRepeated, rules: [required(t('RequestMoney.EnterStartDate'))] },
    },
    onSubmit: async ({ repetition, expiryDate, startDate, ...chosen }) => {
      const isSingle = repetition === 'OneTime'
      await dispatch(
        fillTransferRequestForm({
          ...request,
          amountTypeRec: repetition,
          expiryDate,
          limitation: isSingle ? '1' : chosen.frequency?.value,
          timeOfRec: isSingle ? '1' : chosen.times?.value,
          startDate: isSingle ? today : startDate,
        }),
      )
      navigation.navigate('GroupSummary')
    },
  })

  return (
    <FormScreen
      title={t('RequestMoney.GroupMoneyRequest')}
      footer={<VQButton type="solid" title={t('RequestMoney.Next')} onPress={submit} />}
    >
      <ChoiceField
        isRow
        options={[
          { value: 'OneTime', text: t('RequestMoney.Onetime') },
          { value: 'Recurring', text: t('RequestMoney.Frequent') },
        ]}
        {...field('repetition')}
      />
      {isOnce(values) ? (
        <DateField
          title={t('RequestMoney.ExpiryDate')}
          minimum={values.startDate || today}
          maximum={last}
          {...field('expiryDate')}
        />
      ) : (
        <>
          <PickField
            title={t('RequestMoney.Limitation')}
            placeholder={t('RequestMoney.Limitation')}
            rows={frequencies().map(({ value, text }) => ({ Txt: text, value }))}
            show="Txt"
            {...field('frequency')}
          />
          <PickField
            title={t('RequestMoney.NumberOfRecurrences')}
            placeholder={t('RequestMoney.NumberOfRecurrences')}
            listTitle={t('RequestMoney.timeOfRecOptions')}
            rows={times}
            show="Txt"
            {...field('times')}
          />
          <DateField
            title={t('RequestMoney.Start')}
            minimum={today}
            maximum={values.expiryDate || last}
            {...field('startDate')}
          />
        </>
      )}
    </FormScreen>
  )
}
