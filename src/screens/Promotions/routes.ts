import { folder, type Flow, type Later } from '../../navigation/flow'

export type PromotionRoutes = {
  PromotionsScreen: Later
  PromotionDetails: Later
  PromotionSearch: Later
  Rarodo: Later
  RarodoDetails: Later
}

export const promotions: Flow<PromotionRoutes> = {
  load: folder('Promotions'),
  routes: {
    PromotionsScreen: {},
    PromotionDetails: {},
    PromotionSearch: {},
    Rarodo: {},
    RarodoDetails: {},
  },
}
