import type { LocalizedText } from '../../i18n'
import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { PromotionEntry } from '../../services/promotions'
import type { RarodoMerchant } from '../../services/rarodo'

export type OffersRoutes = { Promotions: undefined }

export type PromotionRoutes = {
  PromotionsScreen: Nested<OffersRoutes>
  PromotionDetails: { selectedItem: PromotionEntry }
  /** Searches all offers if `categoryId` is missing. */
  PromotionSearch:
    { categoryId?: string; categoryName?: LocalizedText; isPro?: boolean } | undefined
  Rarodo: undefined
  RarodoDetails: { RarodoData: RarodoMerchant; RarodoImage: string }
}

export const promotions: Flow<PromotionRoutes> = {
  load: loadScreens('Promotions'),
  routes: {
    PromotionsScreen: {},
    PromotionDetails: {},
    PromotionSearch: {},
    Rarodo: {},
    RarodoDetails: {},
  },
}
