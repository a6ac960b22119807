import { device } from '../device'
import { signals } from '../signals'
import { simulatedPhone } from '../simulatedPhone'
import type { Push, PushMessage } from './types'

function show(message: PushMessage) {
  const { notifications = 'granted' } = simulatedPhone?.permissions ?? {}
  if (notifications === 'granted')
    void import('./banner').then(({ showBanner }) => showBanner(message))
}

const subscriptionId = async () => (simulatedPhone ? device.id() : null)

/** The browser client has no push service. Only tests send messages. */
export const push: Push = {
  init: () => void signals.message.add(show),
  onMessage: signals.message.add,
  subscriptionId,
  subscribe: subscriptionId,
  unsubscribe: async () => {},
}
