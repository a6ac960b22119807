import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { EligibleBundle, Subscription } from '../../services/recharge'

export type RechargeStackRoutes = {
  /** The first tab to show: 0 top-ups, 1 internet offers. */
  Recharge: { selectedTabFromNavigation?: 0 | 1 } | undefined
  RechargeFlowConfirmPaymentMS: { inquiredData: { phoneNumber: string } & Subscription }
}

export type RechargeRoutes = {
  RechargeStackScreen: Nested<RechargeStackRoutes>
  Offers: { Data: EligibleBundle[]; phonenumberoffer: string }
}

export const recharge: Flow<RechargeRoutes> = {
  load: loadScreens('RechargeFlow'),
  routes: { RechargeStackScreen: {}, Offers: {} },
}
