import {
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications'
import { inTime } from '../../utils/inTime'
import type { Push } from './types'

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
}
