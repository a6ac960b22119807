import { loadScreens, type Flow } from '../../navigation/flow'
import type { PhoneContact } from '../../store/flowForms'
import type { PlaceSearchParams } from './PlaceSearch'
import type { SearchPickerParams } from './SearchPicker'
import type { ContactPickerParams } from './VQContactPickerMulti'

export type PickerRoutes = {
  PlaceSearch: PlaceSearchParams | undefined
  SearchPicker: SearchPickerParams
  VQContactPickerSingle: { onAddContacts?: (contact: PhoneContact) => void }
  VQContactPickerMulti: ContactPickerParams
}

export const pickers: Flow<PickerRoutes> = {
  load: loadScreens('pickers'),
  routes: {
    PlaceSearch: {},
    SearchPicker: {},
    VQContactPickerSingle: {},
    VQContactPickerMulti: {},
  },
}
