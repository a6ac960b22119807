import { View } from 'react-native'
import { t } from '../../i18n'
import { SearchPickerWithFlag } from '../../shared/components/lists/SearchPickerWithFlag'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { still } from '../../shared/live'
import { countryDialCodes } from '../../utils/countryDialCodes'
import { State } from '../State'
import { useKitNavigation } from '../useKitNavigation'

const countries = countryDialCodes.map(({ name, code }) => ({ Value: code, Txt: name }))

export function Pickers() {
  const { navigation, screen } = useKitNavigation()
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
