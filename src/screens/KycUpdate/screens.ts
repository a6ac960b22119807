import type { Screens } from '../../navigation/flow'
import type { KycUpdateRoutes } from './routes'
import { UpdateKycFlow } from './UpdateKycFlow'

export default {
  UpdateKycFlow,
} satisfies Screens<KycUpdateRoutes>
