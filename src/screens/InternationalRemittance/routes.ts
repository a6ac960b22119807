import { folder, type Flow, type Later } from '../../navigation/flow'

export type RemittanceRoutes = {
  InternationalRemittancesSlackScreen: Later
}

export const remittance: Flow<RemittanceRoutes> = {
  load: folder('InternationalRemittance'),
  routes: {
    InternationalRemittancesSlackScreen: {},
  },
}
