import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { PromotionRoutes } from './routes'

export default {
  PromotionsScreen: Coming,
  PromotionDetails: Coming,
  PromotionSearch: Coming,
  Rarodo: Coming,
  RarodoDetails: Coming,
} satisfies Screens<PromotionRoutes>
