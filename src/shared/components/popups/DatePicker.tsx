import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { DateWheels, openDateDialog } from '../../../platform/datePicker'
import { dayText } from '../../../utils/dates'
import { dayRange } from '../../../utils/dayRange'
import { VQButton } from '../buttons/VQButton'
import { Calendar } from './Calendar'
import { Sheet } from './Sheet'

/** The picker is open while it is mounted. Dates are "DD/MM/YYYY" in Latin digits. */
type Props = {
  /** If empty, the picker opens on today, or on the nearest limit. */
  value: string
  minimum?: string
  maximum?: string
  /** What the day is for. */
  label?: string
  onPick: (date: string) => void
  onCancel: () => void
}

const rangeOf = ({ value, minimum, maximum }: Props) =>
  dayRange(value, minimum || '01/10/1920', maximum || '01/10/2050')

function DateDialog(props: Props) {
  const open = useEffectEvent(() => {
    const { first, last, start } = rangeOf(props)
    return openDateDialog?.({
      first,
      last,
      selected: start,
      onPick: (day) => props.onPick(dayText(day)),
      onCancel: () => props.onCancel(),
    })
  })
  useEffect(() => open(), [])
  return null
}

const Days = DateWheels ?? Calendar

function DateSheet(props: Props) {
  const { onPick, onCancel } = props
  const { first, last, start } = rangeOf(props)
  const [selected, setSelected] = useState(start)
  return (
    <Sheet
      visible
      onClose={onCancel}
      label={props.label || t('General.SelectOption')}
      footer={
        <View style={styles.buttons}>
          <VQButton title={t('General.Cancel')} type="outline" width="48%" onPress={onCancel} />
          <VQButton
            title={t('profile.Confirm')}
            type="solid"
            width="48%"
            onPress={() => onPick(dayText(selected))}
          />
        </View>
      }
    >
      <Days selected={selected} first={first} last={last} onSelect={setSelected} />
    </Sheet>
  )
}

/** The phone's own date picker; in the browser, a calendar. */
export const DatePicker = openDateDialog ? DateDialog : DateSheet

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
