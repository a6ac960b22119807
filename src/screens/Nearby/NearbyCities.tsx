import { View } from 'react-native'
import { t } from '../../i18n'
import { SearchPickerList } from '../../shared/components/lists/SearchPickerList'
import { Sheet } from '../../shared/components/popups/Sheet'
import { citiesLocation, type City } from './cities'

type Props = {
  visible: boolean
  /** Called with the chosen city, or without one if the picker was just closed. */
  onClose: (city?: City) => void
}

export const NearbyCities = ({ visible, onClose }: Props) => (
  <Sheet
    visible={visible}
    onClose={() => onClose()}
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
        onItemSelected={onClose}
      />
    </View>
  </Sheet>
)
