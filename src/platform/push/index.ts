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
  subscriptionId: () => subscription.getIdAsync(),
  async subscribe() {
    // Joining would ask for leave again where the owner has refused it.
    const isOptedOut = !(await subscription.getOptedInAsync())
    if (isOptedOut && (await Notifications.getPermissionAsync())) subscription.optIn()
    return subscription.getIdAsync()
  },
  async unsubscribe() {
    Notifications.clearAll()
    subscription.optOut()
  },
}
