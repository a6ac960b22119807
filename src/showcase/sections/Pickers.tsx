import { useState } from 'react'
import { View } from 'react-native'
import { DatePickerComponent } from '../../components/ui/DatePickerComponent'
import { InputText } from '../../components/ui/InputText'
import { ListPicker } from '../../components/ui/ListPicker'
import type { PickerItem } from '../../components/ui/VQBottomSheet'
import { t } from '../../i18n'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { still } from '../../shared/live'
import { scale } from '../../shared/screen'
import { countryDialCodes } from '../../utils/countryDialCodes'
import { State } from '../State'
import { useKitNavigation } from '../useKitNavigation'

const countries = countryDialCodes.map(({ name, code }) => ({ Value: code, Txt: name }))

export function Pickers() {
  const [text, setText] = useState('')
  const [date, setDate] = useState('')
  const [country, setCountry] = useState<PickerItem>()
  const { navigation, screen } = useKitNavigation()
  const title = t('IBAN.nickname')
  const value = { value: text }
  return (
    <>
      <State name="InputText: empty, filled in, error">
        <InputText
          title={title}
          placeholder={title}
          onTextChange={setText}
          inputTextProps={value}
        />
        <InputText title={title} hasDefault inputTextProps={{ value: 'Amman' }} />
        <InputText
          title={title}
          hasError
          errorMsg={t('IBAN.nicknameError')}
          onTextChange={setText}
          inputTextProps={value}
        />
      </State>
      <State name="ListPicker, DatePickerComponent">
        <View style={{ marginHorizontal: scale(20) }}>
          <ListPicker
            title={t('General.SelectOption')}
            placeholder={t('General.SelectOption')}
            value={country?.name}
            data={countryDialCodes as PickerItem[]}
            selectedItem={country}
            onSelect={setCountry}
          />
          <ListPicker title={t('General.SelectOption')} placeholder="…" data={[]} hasError />
        </View>
        <DatePickerComponent
          title={t('Login.DateOfBirth')}
          placeholder="DD/MM/YYYY"
          value={date}
          selectedDate={date}
          onChange={setDate}
        />
      </State>
      <State name="VQContactPickerMulti, SearchPicker">
        <VQButton
          type="outline"
          title={t('General.SelectContact')}
          onPress={() =>
            navigation.navigate('VQContactPickerMulti', { setContactList() {}, morethanOne: true })
          }
        />
        <VQButton
          type="clear"
          title={t('General.SelectOption')}
          onPress={() =>
            navigation.navigate('SearchPicker', {
              itemsData: still(countries),
              nameProp: 'Txt',
              onItemSelected() {},
            })
          }
        />
        {screen}
      </State>
      <State name="SearchPickerWithFlag">
        <View style={{ height: 500 }}>
          <SearchPickerWithFlag
            isShowNavbar={false}
            rows={countries}
            nameProp="Txt"
            onItemSelected={() => {}}
          />
        </View>
      </State>
    </>
  )
}
