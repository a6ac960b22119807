import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { Platform } from 'react-native'
import { isRTL } from '../../i18n'
import type * as Types from './types'

const openAndroidDialog: Types.OpenDateDialog = ({ selected, first, last, onPick, onCancel }) => {
  DateTimePickerAndroid.open({
    mode: 'date',
    value: selected,
    minimumDate: first,
    maximumDate: last,
    onValueChange: (_event, date) => onPick(date),
    onDismiss: onCancel,
    onError: onCancel,
  })
  return () => void DateTimePickerAndroid.dismiss('date')
}

const IosWheels: Types.DateWheels = ({ selected, first, last, onSelect }) => (
  <DateTimePicker
    mode="date"
    display="spinner"
    textColor="black"
    locale={isRTL() ? 'ar-JO' : 'en-GB'}
    value={selected}
    minimumDate={first}
    maximumDate={last}
    onValueChange={(_event, date) => onSelect(date)}
  />
)

export const openDateDialog = Platform.OS === 'android' ? openAndroidDialog : undefined
export const DateWheels: Types.DateWheels | undefined = IosWheels
