import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { RuzOvErivRecord } from '../../services/payMeLinks'

export type PayMeStackRoutes = {
  RequestPayment: undefined
  RuzOvErivHistory: undefined
  RuzOvErivDetails: { item: { item: RuzOvErivRecord } }
}

export type PayMeRoutes = { RuzOvErivStackScreen: Nested<PayMeStackRoutes> }

export const payMeLinks: Flow<PayMeRoutes> = {
  load: loadScreens('PayMeLinks'),
  routes: { RuzOvErivStackScreen: {} },
}
