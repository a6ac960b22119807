import type { Screens } from '../../navigation/flow'
import Inbox from './Inbox'
import type { LimitProfileRoutes } from './routes'
import UpgradeLimitProfile from './UpgradeLimitProfile'
import UplodeSupportDocument from './UplodeSupportDocument'
import ZUZContainers from './ZUZContainers'
import ZUZProfiles from './ZUZProfiles'

export default {
  UpgradeLimitProfile,
  ZUZProfiles,
  ZUZContainers,
  Inbox,
  UplodeSupportDocument,
} satisfies Screens<LimitProfileRoutes>
