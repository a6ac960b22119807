import { device } from '../device'
import { permissions } from '../permissions'
import { signals } from '../signals'
import { simulatedPhone } from '../simulatedPhone'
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
  if (notify(message) || !simulatedPhone) return
  const { notifications = 'granted' } = simulatedPhone.permissions ?? {}
  if (notifications === 'granted')
    void import('./banner').then(({ showBanner }) => showBanner(message))
}

const subscriptionId = async () => (simulatedPhone ? device.id() : null)

/** No push service knows this browser; messages come from the test that steers it. */
export const push: Push = {
  init() {
    signals.message.add(show)
    permissions.request('notifications').catch(() => {})
  },
  subscriptionId,
  subscribe: subscriptionId,
  unsubscribe: async () => {},
}
