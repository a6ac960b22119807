import type { Screens } from '../../navigation/flow'
import type { ClassicKycUpdateRoutes } from './routes'
import { UpdateKYCStackScreen } from './UpdateKYCStackScreen'

export default { UpdateKYCStackScreen } satisfies Screens<ClassicKycUpdateRoutes>
