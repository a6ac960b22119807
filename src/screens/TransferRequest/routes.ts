import { folder, type Flow, type Later } from '../../navigation/flow'

export type RequestRoutes = {
  TransferRequestStackScreen: Later
  RuzOvErivStackScreen: Later
}

export const requests: Flow<RequestRoutes> = {
  load: folder('TransferRequest'),
  routes: {
    TransferRequestStackScreen: {},
    RuzOvErivStackScreen: {},
  },
}
