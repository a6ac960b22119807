import { View } from 'react-native'
import { t } from '../../i18n'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'
import { Sheet } from '../../shared/components/popups/Sheet'
import { citiesLocation, type City } from './cities'

type Props = {
  isModalVisible: boolean
  /** Called with the chosen city, or without one if the picker was just closed. */
  toggleModal: (city?: City) => void
}

export const NearbyCities = ({ isModalVisible, toggleModal }: Props) => (
  <Sheet
    visible={isModalVisible}
    onClose={() => toggleModal()}
    title={t('NearBy.City')}
    height="90%"
    scrolls={false}
    style={{ flexGrow: 1, paddingHorizontal: 0 }}
  >
    <View style={{ flex: 1 }}>
      <SearchPickerList
        rows={citiesLocation}
        nameProp="title"
        isShowNavbar={false}
        onItemSelected={toggleModal}
      />
    </View>
  </Sheet>
)
