import type { Flow, Later } from '../../navigation/flow'

export type LimitProfileRoutes = {
  UpgradeLimitProfile: Later
  ZUZProfiles: Later
  ZUZContainers: Later
  Inbox: Later
  UplodeSupportDocument: Later
}

export const limitProfile: Flow<LimitProfileRoutes> = {
  load: () => import('./screens'),
  routes: {
    UpgradeLimitProfile: {},
    ZUZProfiles: {},
    ZUZContainers: {},
    Inbox: {},
    UplodeSupportDocument: {},
  },
}
