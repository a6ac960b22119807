import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { TapToPayRoutes } from './routes'

export default {
  TapToPay: Coming,
  TapToPayMaskGroup: Coming,
  AddCardTapToPay: Coming,
  SelectCartTapToPay: Coming,
} satisfies Screens<TapToPayRoutes>
