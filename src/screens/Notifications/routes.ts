import { folder, type Flow, type Nested } from '../../navigation/flow'

/** The inbox, under the name that older links know. */
export type InboxRoutes = { Notfication: undefined }

export type NotificationRoutes = { NotificationStackScreen: Nested<InboxRoutes> }

export const notifications: Flow<NotificationRoutes> = {
  load: folder('Notifications'),
  routes: { NotificationStackScreen: {} },
}
