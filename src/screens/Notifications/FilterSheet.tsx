import CalendarDays from 'lucide/dist/esm/icons/calendar-days.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { NotificationPeriod } from '../../services/notifications'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { DatePickerPopUp } from '../../shared/components/DatePickerPopUp'
import { Icon } from '../../shared/components/Icon'
import { Sheet } from '../../shared/components/Sheet'
import { Touchable } from '../../shared/components/Touchable'
import { VQButton } from '../../shared/components/VQButton'
import { VQTextField } from '../../shared/components/VQTextField'
import { space } from '../../shared/theme'
import type { Choice } from './useInbox'

type Props = {
  visible: boolean
  onClose: () => void
  onApply: (choice: Choice) => void
}

/** Narrows the inbox to a period and turns its order. It forgets what was chosen when it closes. */
export const FilterSheet = ({ visible, onClose, onApply }: Props) => (
  <Sheet visible={visible} onClose={onClose} title={t('Notification.Filter')} height="90%">
    <FilterForm
      onApply={(choice) => {
        onApply(choice)
        onClose()
      }}
    />
  </Sheet>
)

type Day = 'startDate' | 'endDate'

const missing = {
  startDate: 'Notification.SelectStartDate',
  endDate: 'Notification.SelectEndDate',
} as const

function FilterForm({ onApply }: Pick<Props, 'onApply'>) {
  const [period, setPeriod] = useState(0)
  const [order, setOrder] = useState<Choice['Sort']>()
  const [days, setDays] = useState<Record<Day, string>>({ startDate: '', endDate: '' })
  const [picking, setPicking] = useState<Day>()
  const [isChecked, setChecked] = useState(false)

  const isCustom = period === NotificationPeriod.Custom
  const apply = () => {
    setChecked(true)
    if (isCustom && !(days.startDate && days.endDate)) return
    const { startDate, endDate } = isCustom ? days : { startDate: null, endDate: null }
    onApply({ Sort: order ?? 'Descedning', FilterofOptions: period, startDate, endDate })
  }
  const dateField = (day: Day, title: string) => {
    const error = isChecked && !days[day] ? t(missing[day]) : ''
    return (
      <View style={styles.date}>
        <VQTextField
          type="date"
          isFocus
          title={title}
          value={days[day]}
          error={error}
          description={error}
          onPress={() => setPicking(day)}
          rightIcon={<Icon of={CalendarDays} size={20} color={AppColors.outlineBlue} />}
        />
      </View>
    )
  }

  return (
    <View style={styles.form}>
      <Options
        title={t('Notification.Filterbydate')}
        rows={[
          [NotificationPeriod.Day, t('Notification.Day')],
          [NotificationPeriod.Week, t('Notification.Week')],
          [NotificationPeriod.Month, t('Notification.Month')],
          [NotificationPeriod.Custom, t('Notification.Custom')],
        ]}
        chosen={period}
        onChoose={(next) => {
          setPeriod(next)
          setChecked(false)
        }}
      />
      {isCustom && (
        <View style={styles.dates}>
          {dateField('startDate', t('cards.from'))}
          {dateField('endDate', t('cards.to'))}
        </View>
      )}
      <Options
        title={t('Notification.Sortby')}
        rows={[
          ['Descedning', t('Notification.Descending')],
          ['Ascending', t('Notification.Ascending')],
        ]}
        chosen={order}
        onChoose={setOrder}
      />
      <VQButton
        type="solid"
        title={t('Notification.Apply')}
        onPress={apply}
        mainStyle={styles.apply}
      />
      <DatePickerPopUp
        isModalVisible={!!picking}
        toggleModal={() => setPicking(undefined)}
        feild={picking}
        selected={picking && days[picking]}
        minimumDate={picking === 'endDate' && days.startDate ? days.startDate : undefined}
        maximumDate={picking === 'startDate' ? days.endDate : ''}
        hasButton
        onButtonPress={(date) => {
          if (picking) setDays({ ...days, [picking]: date })
          setPicking(undefined)
        }}
      />
    </View>
  )
}

type OptionsProps<Value> = {
  title: string
  rows: [Value, string][]
  chosen?: Value
  onChoose: (value: Value) => void
}

const Options = <Value extends string | number>({
  title,
  rows,
  chosen,
  onChoose,
}: OptionsProps<Value>) => (
  <View role="radiogroup" aria-label={title.trim()}>
    <AppText bold caption color={AppColors.lightBlue} mb={space.xs}>
      {title}
    </AppText>
    {rows.map(([value, text]) => (
      <Touchable
        key={value}
        role="radio"
        aria-checked={value === chosen}
        onPress={() => onChoose(value)}
        style={styles.option}
      >
        <View style={[styles.ring, value === chosen && styles.chosen]} />
        <AppText caption>{text}</AppText>
      </Touchable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  form: { gap: space.xl },
  option: { flexDirection: 'row', alignItems: 'center', gap: space.m, height: 44 },
  ring: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: AppColors.lightGray,
  },
  chosen: { borderWidth: 7, borderColor: AppColors.appBlue },
  dates: { flexDirection: 'row', marginHorizontal: -10 },
  date: { flex: 1 },
  apply: { marginTop: space.s },
})
