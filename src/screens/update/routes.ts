import { loadScreens, type Flow } from '../../navigation/flow'
import type { AppVersionsResponse } from '../../services/appVersions'

export type UpdateRoutes = { ForceUpdateNow: { AppVersionsResponse: AppVersionsResponse } }

export const update: Flow<UpdateRoutes> = {
  load: loadScreens('update'),
  routes: { ForceUpdateNow: {} },
}
