import { device } from '../device'
import { signals } from '../signals'
import { steering } from '../steering'
import type { Push, PushMessage } from './types'

function show(message: PushMessage) {
  if (typeof Notification === 'undefined' || Notification.permission !== 'granted') return
  try {
    new Notification(message.title, { body: message.body }).onclick = () => {
      window.focus()
      signals.messageClick.tell(message)
    }
  } catch {
    // Phones' browsers leave notifications to service workers.
  }
}

/** No push service knows this browser; messages come from whoever steers it. */
export const push: Push = {
  init: () => void signals.message.add(show),
  subscriptionId: async () => (steering ? device.id() : null),
  leave: async () => {},
  onMessage: signals.message.add,
  onClick: signals.messageClick.add,
}
