import type { NotificationRoutes } from '../../navigation/routes'
import { stackOf } from '../../navigation/stackOf'
import Notification from './Notification'

export default stackOf<NotificationRoutes>({ Notfication: Notification })
