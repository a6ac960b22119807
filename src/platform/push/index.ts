import { OneSignal, type NotificationWillDisplayEvent } from 'react-native-onesignal'
import type { Push } from './types'

const { Notifications, User } = OneSignal
const subscription = User.pushSubscription

export const push: Push = {
  init(appId) {
    OneSignal.initialize(appId)
    Notifications.requestPermission(true).catch(() => {})
    Notifications.addEventListener(
      'foregroundWillDisplay',
      (event: NotificationWillDisplayEvent) => {
        event.preventDefault()
        event.getNotification().display()
      },
    )
  },
  onMessage(listener) {
    Notifications.addEventListener('foregroundWillDisplay', listener)
    return () => Notifications.removeEventListener('foregroundWillDisplay', listener)
  },
  subscriptionId: () => subscription.getIdAsync(),
  async subscribe() {
    // `optIn` would prompt again for a permission that the holder has refused.
    const isOptedOut = !(await subscription.getOptedInAsync())
    if (isOptedOut && (await Notifications.getPermissionAsync())) subscription.optIn()
    return subscription.getIdAsync()
  },
  async unsubscribe() {
    Notifications.clearAll()
    subscription.optOut()
  },
}
