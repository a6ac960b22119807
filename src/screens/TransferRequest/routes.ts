import type { Flow, Later } from '../../navigation/flow'

export type RequestRoutes = {
  TransferRequestStackScreen: Later
  RuzOvErivStackScreen: Later
}

export const requests: Flow<RequestRoutes> = {
  load: () => import('./screens'),
  routes: {
    TransferRequestStackScreen: {},
    RuzOvErivStackScreen: {},
  },
}
