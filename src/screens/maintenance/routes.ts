import { loadScreens, type Flow } from '../../navigation/flow'

export type MaintenanceRoutes = {
  UnderMaintenance: undefined
  AppUnderMaintenance: undefined
  JailBreak: undefined
}

export const maintenance: Flow<MaintenanceRoutes> = {
  load: loadScreens('maintenance'),
  routes: { UnderMaintenance: {}, AppUnderMaintenance: {}, JailBreak: { back: 'disabled' } },
}
