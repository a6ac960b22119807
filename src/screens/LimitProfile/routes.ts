import { folder, type Flow, type Later } from '../../navigation/flow'

export type LimitProfileRoutes = {
  UpgradeLimitProfile: Later
  ZUZProfiles: Later
  ZUZContainers: Later
  Inbox: Later
  UplodeSupportDocument: Later
}

export const limitProfile: Flow<LimitProfileRoutes> = {
  load: folder('LimitProfile'),
  routes: {
    UpgradeLimitProfile: {},
    ZUZProfiles: {},
    ZUZContainers: {},
    Inbox: {},
    UplodeSupportDocument: {},
  },
}
