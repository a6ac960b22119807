import type { Flow, Later } from '../../navigation/flow'

export type RemittanceRoutes = {
  InternationalRemittancesSlackScreen: Later
}

export const remittance: Flow<RemittanceRoutes> = {
  load: () => import('./screens'),
  routes: {
    InternationalRemittancesSlackScreen: {},
  },
}
