import type { Screens } from '../../navigation/flow'
import AppUnderMaintenance from './AppUnderMaintenance'
import JailBreak from './JailBreak'
import type { MaintenanceRoutes } from './routes'
import UnderMaintenance from './UnderMaintenance'

export default {
  UnderMaintenance,
  AppUnderMaintenance,
  JailBreak,
} satisfies Screens<MaintenanceRoutes>
