import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

/** The inbox. The misspelt name stays, since existing links use it. */
export type InboxRoutes = { Notfication: undefined }

export type NotificationRoutes = { NotificationStackScreen: Nested<InboxRoutes> }

export const notifications: Flow<NotificationRoutes> = {
  load: loadScreens('Notifications'),
  routes: { NotificationStackScreen: {} },
}
