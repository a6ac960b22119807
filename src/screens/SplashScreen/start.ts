import { app } from '../../platform/app'
import { push } from '../../platform/push'
import { UpdateUserPlayerId } from '../../services/accountUpdateServices'
import { GetPublicToken } from '../../services/core/tokens'
import { storePublicIP } from '../../services/publicAddress'
import { linkPush } from '../../services/pushLink'
import { holderNow } from '../../store/store'
import { untilConnected } from '../../utils/connection'
import { pause } from '../../utils/pause'
import { findStart } from './findStart'

/** Minimum duration of the splash screen in milliseconds. */
const SPLASH_TIME = 1500

async function start(splashTime = 0) {
  const user = holderNow()
  await untilConnected()
  const token = GetPublicToken()
  storePublicIP().catch(() => {})

  async function registerPush() {
    await token
    await linkPush()
    if (user.walletId) return
    const playerID = await push.subscriptionId()
    await UpdateUserPlayerId({ playerID: playerID ?? undefined })
  }

  registerPush().catch(() => {})
  const [route] = await Promise.all([
    findStart({ user, getToken: () => token }),
    pause(SPLASH_TIME - splashTime),
  ])
  return route
}

let pendingStart: ReturnType<typeof start> | undefined

/** Begins the start while the native splash screen is shown, before React renders. */
export const beginStart = () => void (pendingStart = start(app.splashTime()))

/** Returns the first route, from the start that is under way or from a new one. */
export function finishStart() {
  const route = pendingStart ?? start()
  pendingStart = undefined
  return route
}
