import type { Screens } from '../../navigation/flow'
import AddCardTapToPay from './AddCardTapToPay'
import type { TapToPayRoutes } from './routes'
import SelectCartTapToPay from './SelectCartTapToPay'
import TapToPay from './TapToPay'
import TapToPayMaskGroup from './TapToPayMaskGroup'

export default {
  TapToPay,
  TapToPayMaskGroup,
  AddCardTapToPay,
  SelectCartTapToPay,
} satisfies Screens<TapToPayRoutes>
