import type { Screens } from '../../navigation/flow'
import ForceUpdateNow from './ForceUpdateNowScreen'
import type { UpdateRoutes } from './routes'

export default { ForceUpdateNow } satisfies Screens<UpdateRoutes>
