import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { ClassicKycUpdateRoutes } from './routes'

export default {
  UpdateKYCStackScreen: Coming,
} satisfies Screens<ClassicKycUpdateRoutes>
