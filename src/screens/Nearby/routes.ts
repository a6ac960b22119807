import { loadScreens, type Flow } from '../../navigation/flow'

export type NearbyRoutes = { Nearby: undefined }

export const nearby: Flow<NearbyRoutes> = {
  load: loadScreens('Nearby'),
  routes: { Nearby: {} },
}
