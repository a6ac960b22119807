import { device } from '../device'
import { permissions } from '../permissions'
import { signals } from '../signals'
import { steering } from '../steering'
import type { Push, PushMessage } from './types'

/** Whether the browser itself shows the message. */
function notify({ title, body }: PushMessage) {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return false
  try {
    new Notification(title, { body }).onclick = () => window.focus()
    return true
  } catch {
    // Phones' browsers leave notifications to service workers.
    return false
  }
}

function show(message: PushMessage) {
  if (notify(message) || !steering) return
  const { notifications = 'granted' } = steering.permissions ?? {}
  if (notifications === 'granted')
    void import('./banner').then(({ showBanner }) => showBanner(message))
}

const subscriptionId = async () => (steering ? device.id() : null)

/** No push service knows this browser; messages come from the test that steers it. */
export const push: Push = {
  init() {
    signals.message.add(show)
    permissions.request('notifications').catch(() => {})
  },
  subscriptionId,
  join: subscriptionId,
  leave: async () => {},
}
