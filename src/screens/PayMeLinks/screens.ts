import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { RequestPaymentForm } from './RequestPaymentForm'
import type { PayMeRoutes, PayMeStackRoutes } from './routes'
import { RuzOvErivDetails } from './RuzOvErivDetails'
import { RuzOvErivHistory } from './RuzOvErivHistory'

export default {
  RuzOvErivStackScreen: stackOf<PayMeStackRoutes>({
    RequestPayment: RequestPaymentForm,
    RuzOvErivHistory,
    RuzOvErivDetails,
  }),
} satisfies Screens<PayMeRoutes>
