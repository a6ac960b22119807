import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import Notification from './Notification'
import type { InboxRoutes, NotificationRoutes } from './routes'

export default {
  NotificationStackScreen: stackOf<InboxRoutes>({ Notfication: Notification }),
} satisfies Screens<NotificationRoutes>
