import type { Flow, Later } from '../../navigation/flow'

export type TransferRoutes = {
  TransferMoneySlackSlackScreen: Later
}

export const transfers: Flow<TransferRoutes> = {
  load: () => import('./screens'),
  routes: {
    TransferMoneySlackSlackScreen: {},
  },
}
