import type { Screens } from '../../navigation/flow'
import type { PickerRoutes } from './routes'
import PlaceSearch from './PlaceSearch'
import SearchPicker from './SearchPicker'
import VQContactPickerMulti from './VQContactPickerMulti'
import VQContactPickerSingle from './VQContactPickerSingle'

export default {
  PlaceSearch,
  SearchPicker,
  VQContactPickerSingle,
  VQContactPickerMulti,
} satisfies Screens<PickerRoutes>
