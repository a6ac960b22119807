import { app } from '../../platform/app'
import { push } from '../../platform/push'
import { UpdateUserPlayerId } from '../../services/accountUpdateServices'
import { GetPublicToken } from '../../services/core/tokens'
import { keepPublicIP } from '../../services/publicAddress'
import { holderNow } from '../../store/store'
import { untilConnected } from '../../utils/connection'
import { pause } from '../../utils/pause'
import { findStart } from './findStart'

/** How long the splash stands at least, in milliseconds. */
const SPLASH_TIME = 1500

async function start(splashTime = 0) {
  const user = holderNow()
  await untilConnected()
  const token = GetPublicToken()
  keepPublicIP().catch(() => {})

  async function linkPush() {
    const playerID = await push.subscriptionId().catch(() => null)
    // Without a token the server would refuse this and, worse, hide a forced update.
    await token
    await UpdateUserPlayerId({ userName: user.walletId, playerID: playerID ?? undefined })
  }

  const [route] = await Promise.all([
    findStart({ user, beforeVersions: linkPush }),
    pause(SPLASH_TIME - splashTime),
  ])
  return route
}

let begun: ReturnType<typeof start> | undefined

/** Phone and browser show the splash before the client can draw it: the start begins with theirs. */
export const beginStart = () => void (begun = start(app.splashTime()))

/** The route that the start leads to: of the one that has begun, or of a new one. */
export function finishStart() {
  const route = begun ?? start()
  begun = undefined
  return route
}
