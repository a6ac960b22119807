import { useNavigation } from '@react-navigation/core'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { still } from '../../shared/live'
import { countryDialCodes } from '../../utils/countryDialCodes'
import { State } from '../State'

const countries = countryDialCodes.map(({ name, code }) => ({ Value: code, Txt: name }))

export function Pickers() {
  const navigation = useNavigation<Navigation>()
  return (
    <>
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
