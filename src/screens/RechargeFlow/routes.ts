import { folder, type Flow, type Later } from '../../navigation/flow'

export type RechargeRoutes = {
  RechargeStackScreen: Later
}

export const recharge: Flow<RechargeRoutes> = {
  load: folder('RechargeFlow'),
  routes: {
    RechargeStackScreen: {},
  },
}
