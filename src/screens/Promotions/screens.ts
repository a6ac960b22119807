import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import PromotionDetails from './PromotionDetails'
import { Promotions } from './Promotions'
import PromotionSearch from './PromotionSearch'
import Rarodo from './Rarodo'
import RarodoDetails from './RarodoDetails'
import type { OffersRoutes, PromotionRoutes } from './routes'

export default {
  PromotionsScreen: stackOf<OffersRoutes>({ Promotions }),
  PromotionDetails,
  PromotionSearch,
  Rarodo,
  RarodoDetails,
} satisfies Screens<PromotionRoutes>
