import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { KycUpdateRoutes } from './routes'

export default {
  UpdateKycFlow: Coming,
} satisfies Screens<KycUpdateRoutes>
