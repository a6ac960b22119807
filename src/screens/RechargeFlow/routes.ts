import type { Flow, Later } from '../../navigation/flow'

export type RechargeRoutes = {
  RechargeStackScreen: Later
}

export const recharge: Flow<RechargeRoutes> = {
  load: () => import('./screens'),
  routes: {
    RechargeStackScreen: {},
  },
}
