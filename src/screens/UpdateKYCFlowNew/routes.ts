import type { Flow, Later } from '../../navigation/flow'

export type KycUpdateRoutes = {
  UpdateKycFlow: Later
}

export const kycUpdate: Flow<KycUpdateRoutes> = {
  load: () => import('./screens'),
  routes: {
    UpdateKycFlow: {},
  },
}
