import type { Screens } from '../../navigation/flow'
import type { PickerRoutes } from './routes'
import SearchPicker from './SearchPicker'
import VQContactPickerMulti from './VQContactPickerMulti'
import VQContactPickerSingle from './VQContactPickerSingle'

export default {
  SearchPicker,
  VQContactPickerSingle,
  VQContactPickerMulti,
} satisfies Screens<PickerRoutes>
