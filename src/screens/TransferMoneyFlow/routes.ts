import { folder, type Flow, type Later } from '../../navigation/flow'

export type TransferRoutes = {
  TransferMoneySlackSlackScreen: Later
}

export const transfers: Flow<TransferRoutes> = {
  load: folder('TransferMoneyFlow'),
  routes: {
    TransferMoneySlackSlackScreen: {},
  },
}
