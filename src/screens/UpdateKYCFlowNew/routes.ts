import { folder, type Flow, type Later } from '../../navigation/flow'

export type KycUpdateRoutes = {
  UpdateKycFlow: Later
}

export const kycUpdate: Flow<KycUpdateRoutes> = {
  load: folder('UpdateKYCFlowNew'),
  routes: {
    UpdateKycFlow: { look: 'filled' },
  },
}
