import { loadScreens, type Flow } from '../../navigation/flow'

export type LimitProfileRoutes = {
  UpgradeLimitProfile: undefined
  ZUZProfiles: undefined
  ZUZContainers: undefined
  Inbox: undefined
  UplodeSupportDocument: undefined
}

export const limitProfile: Flow<LimitProfileRoutes> = {
  load: loadScreens('LimitProfile'),
  routes: {
    UpgradeLimitProfile: {},
    ZUZProfiles: {},
    ZUZContainers: {},
    Inbox: {},
    UplodeSupportDocument: {},
  },
}
