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
  async join() {
    // Joining would ask for leave again where the owner has refused it.
    const isQuiet = !(await subscription.getOptedInAsync())
    if (isQuiet && (await Notifications.getPermissionAsync())) subscription.optIn()
    return subscription.getIdAsync()
  },
  async leave() {
    Notifications.clearAll()
    subscription.optOut()
  },
}
