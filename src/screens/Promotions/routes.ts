import type { Flow, Later } from '../../navigation/flow'

export type PromotionRoutes = {
  PromotionsScreen: Later
  PromotionDetails: Later
  PromotionSearch: Later
  Rarodo: Later
  RarodoDetails: Later
}

export const promotions: Flow<PromotionRoutes> = {
  load: () => import('./screens'),
  routes: {
    PromotionsScreen: {},
    PromotionDetails: {},
    PromotionSearch: {},
    Rarodo: {},
    RarodoDetails: {},
  },
}
