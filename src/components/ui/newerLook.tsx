import { View } from 'react-native'
import { ChoiceField } from '../../shared/components/fields/ChoiceField'
import { classicLook, type Look } from '../../shared/components/fields/FormFields'
import { DatePickerComponent } from './DatePickerComponent'
import { InputText } from './InputText'
import { ListPicker } from './ListPicker'

/** For `FormFields` on the screens of registration and of the KYC update, in a `FieldColumn`. */
export const newerLook: Look = {
  ...classicLook,
  text: ({ title, placeholder, keyboardType, maxLength }, field) => (
    <InputText
      {...{ title, placeholder, maxLength }}
      inputTextProps={{ keyboardType }}
      {...field}
    />
  ),
  pick: ({ title, placeholder, rows }, field) => (
    <ListPicker
      {...{ title, placeholder }}
      listTitle={title}
      data={rows as []}
      {...field}
      onChange={field.onChange as never}
    />
  ),
  choice: ({ title, options }, field) => (
    // It has side space of its own, which the column gives already.
    <View style={{ marginHorizontal: -10 }}>
      <ChoiceField title={title} isRow={options.length < 3} options={options as never} {...field} />
    </View>
  ),
  date: ({ title, placeholder, minimum, maximum }, field) => (
    <DatePickerComponent
      {...{ title, placeholder }}
      minDate={minimum}
      maxDate={maximum}
      {...field}
    />
  ),
}
