import { folder, type Flow } from '../../navigation/flow'

export type NearbyRoutes = { Nearby: undefined }

export const nearby: Flow<NearbyRoutes> = {
  load: folder('Nearby'),
  routes: { Nearby: {} },
}
