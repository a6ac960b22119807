import type { Flow } from '../../navigation/flow'

export type NearbyRoutes = { Nearby: undefined }

export const nearby: Flow<NearbyRoutes> = {
  load: () => import('./screens'),
  routes: { Nearby: {} },
}
