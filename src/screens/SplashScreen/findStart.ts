import { fetchAppVersions } from '../../services/appVersions'
import { dataOf } from '../../services/core/answer'
import { secureStorage } from '../../services/core/deviceStorage'
import { remoteConfig } from '../../services/remoteConfig'
import type { UserSettings } from '../../store/accountSlices'
import { withTimeout } from '../../utils/withTimeout'
import { pause } from '../../utils/pause'
import { startRoute } from './startRoute'

/** How long the start waits for the app's versions, in milliseconds. */
const TIMEOUT = 10_000

async function maintenanceSwitch() {
  try {
    const hasNewValues = await remoteConfig.fetchAndActivate()
    if (hasNewValues) await pause(200)
    return await remoteConfig.getValue('is_under_maintenance')
  } catch {
    return undefined
  }
}

type Start = {
  /** The holder's settings at the beginning of the start. */
  user: UserSettings
  mustUpdate?: 'isForceUpdate' | 'isNeedUpdate'
  /** Gets the phone's token, without which the server refuses to tell the app's versions. */
  getToken: () => Promise<unknown>
}

/** Decides on the first screen, by the maintenance switch and the app's versions on the server. */
export async function findStart({ user, mustUpdate, getToken }: Start) {
  const maintenance = await maintenanceSwitch()
  if (maintenance === 'active') return startRoute({ maintenance })

  // Also one that the server no longer accepts: its holder enters the password.
  const privateToken = await secureStorage.get('privateToken')
  const answer = await withTimeout(TIMEOUT, getToken().then(fetchAppVersions)).catch(
    () => undefined,
  )
  const versions = answer && dataOf(answer)
  return startRoute({ versions, mustUpdate, user, privateToken })
}
