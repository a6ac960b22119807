import { t } from '../../i18n'
import { NotificationPeriod } from '../../services/notifications'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { DateRange } from '../../shared/components/fields/DateRange'
import { Sheet } from '../../shared/components/popups/Sheet'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { required } from '../../utils/rules'
import type { Choice } from './useInbox'

type Props = {
  visible: boolean
  onClose: () => void
  onApply: (choice: Choice) => void
}

type Values = {
  period: number
  order: Choice['Sort'] | null
  startDate: string
  endDate: string
}

const emptyForm: Values = { period: 0, order: null, startDate: '', endDate: '' }

const isCustom = ({ period }: Values) => period === NotificationPeriod.Custom

/** Filters the inbox by date and sets its order. Closing the sheet resets its fields. */
export function FilterSheet({ visible, onClose, onApply }: Props) {
  const form = useForm({
    initial: emptyForm,
    fields: {
      startDate: { isVisible: isCustom, rules: [required(t('Notification.SelectStartDate'))] },
      endDate: { isVisible: isCustom, rules: [required(t('Notification.SelectEndDate'))] },
    },
    onSubmit(values) {
      const { period, order, startDate, endDate } = values
      const days = isCustom(values) ? { startDate, endDate } : { startDate: null, endDate: null }
      onApply({ Sort: order ?? 'Descedning', FilterofOptions: period, ...days })
      close()
    },
  })
  const close = () => {
    form.set(emptyForm)
    onClose()
  }
  return (
    <Sheet
      visible={visible}
      onClose={close}
      title={t('Notification.Filter')}
      height="90%"
      style={{ gap: space.l }}
      footer={<VQButton type="solid" title={t('Notification.Apply')} onPress={form.submit} />}
    >
      <ChoiceField<number>
        title={t('Notification.Filterbydate')}
        options={[
          { value: NotificationPeriod.Day, text: t('Notification.Day') },
          { value: NotificationPeriod.Week, text: t('Notification.Week') },
          { value: NotificationPeriod.Month, text: t('Notification.Month') },
          { value: NotificationPeriod.Custom, text: t('Notification.Custom') },
        ]}
        {...form.field('period')}
      />
      {isCustom(form.values) && (
        <DateRange from={form.field('startDate')} to={form.field('endDate')} />
      )}
      <ChoiceField
        title={t('Notification.Sortby')}
        options={[
          { value: 'Descedning', text: t('Notification.Descending') },
          { value: 'Ascending', text: t('Notification.Ascending') },
        ]}
        {...form.field('order')}
      />
    </Sheet>
  )
}
