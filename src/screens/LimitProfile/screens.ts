import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { LimitProfileRoutes } from './routes'

export default {
  UpgradeLimitProfile: Coming,
  ZUZProfiles: Coming,
  ZUZContainers: Coming,
  Inbox: Coming,
  UplodeSupportDocument: Coming,
} satisfies Screens<LimitProfileRoutes>
