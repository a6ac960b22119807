import type { ReactElement } from 'react'
import { View } from 'react-native'
import { classicLook, type Look } from '../../shared/components/fields/FormFields'
import { DatePickerComponent } from './DatePickerComponent'
import { InputText } from './InputText'
import { ListPicker } from './ListPicker'

/** For what has side space of its own, which the column gives already. */
const widened =
  <Asked, Field>(draw: (asked: Asked, field: Field) => ReactElement) =>
  (asked: Asked, field: Field) => (
    <View style={{ marginHorizontal: -10 }}>{draw(asked, field)}</View>
  )

/** For `FormFields` on the screens of registration and of the KYC update, in a `FieldColumn`. */
export const newerLook: Look = {
  amount: widened(classicLook.amount),
  phone: widened(classicLook.phone),
  choice: widened(classicLook.choice),
  photo: widened(classicLook.photo),
  file: widened(classicLook.file),
  tick: widened(classicLook.tick),
  text: ({ title, placeholder, keyboardType, maxLength }, { editable, ...field }) => (
    <InputText
      {...{ title, placeholder, maxLength }}
      inputTextProps={{ keyboardType, editable }}
      Screens="UpdateKYC"
      readonly={!editable}
      {...field}
    />
  ),
  pick: ({ title, placeholder, rows }, { editable, ...field }) => (
    <ListPicker
      {...{ title, placeholder }}
      listTitle={title}
      data={rows as []}
      disabled={!editable}
      readonly={!editable}
      {...field}
      onChange={field.onChange as never}
    />
  ),
  date: ({ title, placeholder, minimum, maximum }, { editable, ...field }) => (
    <DatePickerComponent
      {...{ title, placeholder }}
      minDate={minimum}
      maxDate={maximum}
      disabled={!editable}
      {...field}
    />
  ),
}
