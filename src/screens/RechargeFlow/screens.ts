import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { RechargeRoutes } from './routes'

export default {
  RechargeStackScreen: Coming,
} satisfies Screens<RechargeRoutes>
