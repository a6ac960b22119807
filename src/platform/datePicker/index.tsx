import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent, useState } from 'react'
import { Platform } from 'react-native'
import { isRTL } from '../../i18n'
import { dayText } from '../../utils/dates'
import { dayRange } from '../../utils/dayRange'
import { DateSheet } from './DateSheet'
import { FIRST_DAY, LAST_DAY, type DatePickerProps } from './types'

/** Android's date dialog has its own buttons. */
function Window({ value, minimum, maximum, onPick, onCancel }: DatePickerProps) {
  const open = useEffectEvent(() => {
    const { first, last, start } = dayRange(value, minimum || FIRST_DAY, maximum || LAST_DAY)
    DateTimePickerAndroid.open({
      mode: 'date',
      value: start,
      minimumDate: first,
      maximumDate: last,
      onValueChange: (_event, date) => onPick(dayText(date)),
      onDismiss: onCancel,
      onError: onCancel,
    })
  })
  useEffect(() => {
    open()
    return () => void DateTimePickerAndroid.dismiss('date')
  }, [])
  return null
}

/** iOS only offers the picker itself, so it is shown in a sheet with our buttons. */
function Wheels({ value, minimum, maximum, onPick, onCancel }: DatePickerProps) {
  const { first, last, start } = dayRange(value, minimum || FIRST_DAY, maximum || LAST_DAY)
  const [selected, setSelected] = useState(start)
  return (
    <DateSheet onConfirm={() => onPick(dayText(selected))} onCancel={onCancel}>
      <DateTimePicker
        mode="date"
        display="spinner"
        textColor="black"
        locale={isRTL() ? 'ar-JO' : 'en-GB'}
        value={selected}
        minimumDate={first}
        maximumDate={last}
        onValueChange={(_event, date) => setSelected(date)}
      />
    </DateSheet>
  )
}

export const DatePicker = Platform.OS === 'android' ? Window : Wheels
