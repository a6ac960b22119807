import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { ConfirmPaymentMS } from './ConfirmPaymentMS'
import { Offers } from './Offers'
import { Recharge } from './Recharge'
import type { RechargeRoutes, RechargeStackRoutes } from './routes'

export default {
  RechargeStackScreen: stackOf<RechargeStackRoutes>({
    Recharge,
    RechargeFlowConfirmPaymentMS: ConfirmPaymentMS,
  }),
  Offers,
} satisfies Screens<RechargeRoutes>
