import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
  type Notification,
} from 'expo-notifications'
import { inTime } from '../../utils/inTime'
import type { Push, PushMessage } from './types'

function read({ request }: Notification): PushMessage {
  const { title, body, data } = request.content
  return {
    title: title ?? '',
    body: body ?? '',
    link: typeof data?.link === 'string' ? data.link : undefined,
  }
}

export const push: Push = {
  init: () =>
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: false,
      }),
    }),
  async subscriptionId() {
    try {
      return (await inTime(5000, getDevicePushTokenAsync())).data
    } catch {
      return null
    }
  },
  async leave() {
    await Promise.all([dismissAllNotificationsAsync(), unregisterForNotificationsAsync()])
  },
  onMessage(listener) {
    const subscription = addNotificationReceivedListener((message) => listener(read(message)))
    return () => subscription.remove()
  },
  onClick(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) =>
      listener(read(notification)),
    )
    return () => subscription.remove()
  },
}
