import { folder, type Flow, type Nested } from '../../navigation/flow'
import type { EligibleBundle, Subscription } from '../../services/recharge'

export type RechargeStackRoutes = {
  /** 0 opens it with the top-ups, 1 with the internet offers. */
  Recharge: { selectedTabFromNavigation?: 0 | 1 } | undefined
  RechargeFlowConfirmPaymentMS: { inquiredData: { phoneNumber: string } & Subscription }
}

export type RechargeRoutes = {
  RechargeStackScreen: Nested<RechargeStackRoutes>
  Offers: { Data: EligibleBundle[]; phonenumberoffer: string }
}

export const recharge: Flow<RechargeRoutes> = {
  load: folder('RechargeFlow'),
  routes: { RechargeStackScreen: {}, Offers: {} },
}
