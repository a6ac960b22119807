import { device } from '../device'
import { permissions } from '../permissions'
import { signals } from '../signals'
import { simulatedPhone } from '../simulatedPhone'
import type { Push, PushMessage } from './types'

/** Shows a system notification. Returns false where the browser can't. */
function notify({ title, body }: PushMessage) {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return false
  try {
    new Notification(title, { body }).onclick = () => window.focus()
    return true
  } catch {
    // Browsers on phones allow notifications only from service workers, and throw.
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

/** The browser client has no push service. Only tests send messages. */
export const push: Push = {
  init() {
    signals.message.add(show)
    permissions.request('notifications').catch(() => {})
  },
  onMessage: signals.message.add,
  subscriptionId,
  subscribe: subscriptionId,
  unsubscribe: async () => {},
}
