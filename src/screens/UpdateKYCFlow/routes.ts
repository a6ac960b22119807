import type { Flow, Later } from '../../navigation/flow'

export type ClassicKycUpdateRoutes = {
  UpdateKYCStackScreen: Later
}

export const classicKycUpdate: Flow<ClassicKycUpdateRoutes> = {
  load: () => import('./screens'),
  routes: {
    UpdateKYCStackScreen: {},
  },
}
