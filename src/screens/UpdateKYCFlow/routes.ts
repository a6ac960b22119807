import { folder, type Flow, type Later } from '../../navigation/flow'

export type ClassicKycUpdateRoutes = {
  UpdateKYCStackScreen: Later
}

export const classicKycUpdate: Flow<ClassicKycUpdateRoutes> = {
  load: folder('UpdateKYCFlow'),
  routes: {
    UpdateKYCStackScreen: {},
  },
}
