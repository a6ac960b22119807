import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { RemittanceRoutes } from './routes'

export default {
  InternationalRemittancesSlackScreen: Coming,
} satisfies Screens<RemittanceRoutes>
