import type { Screens } from '../../navigation/flow'
import Nearby from './NearBy'
import type { NearbyRoutes } from './routes'

export default { Nearby } satisfies Screens<NearbyRoutes>
