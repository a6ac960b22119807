import { folder, type Flow } from '../../navigation/flow'

export type LimitProfileRoutes = {
  UpgradeLimitProfile: undefined
  ZUZProfiles: undefined
  ZUZContainers: undefined
  Inbox: undefined
  UplodeSupportDocument: undefined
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
