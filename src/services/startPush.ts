import { permissions } from '../platform/permissions'
import { push } from '../platform/push'

/** Messages show as notifications, also while the client is open. A click only brings it forward. */
export function startPush() {
  push.init()
  void permissions.request('notifications').catch(() => {})
}
