import { fetchAppVersions } from '../../services/appVersions'
import { dataOf } from '../../services/core/answer'
import { getPrivateToken } from '../../services/core/deviceStorage'
import { remoteConfig } from '../../services/remoteConfig'
import type { UserSettings } from '../../store/accountSlices'
import { withTimeout } from '../../utils/withTimeout'
import { pause } from '../../utils/pause'
import { startRoute } from './startRoute'

/** Nothing that the start can do without may hold it up for longer. */
const patience = 10_000

async function maintenanceSwitch() {
  try {
    const hasNewValues = await remoteConfig.fetchAndActivate()
    if (hasNewValues) await pause(200)
    return await remoteConfig.getValue('is_under_maintenance')
  } catch {
    return undefined
  }
}

const orNothing = <Value>(work: Promise<Value>) =>
  withTimeout(patience, work).catch(() => undefined)

type Start = {
  /** The holder's settings as they were when the start began. */
  user: UserSettings
  mustUpdate?: 'isForceUpdate' | 'isNeedUpdate'
  /** What the server is to know or to give before it is asked for its versions. */
  beforeVersions: () => Promise<unknown>
}

/** Asks the servers what the first screen is to be. */
export async function findStart({ user, mustUpdate, beforeVersions }: Start) {
  if (!remoteConfig.isAvailable()) return startRoute({})
  const maintenance = await maintenanceSwitch()
  if (maintenance === 'active') return startRoute({ maintenance })

  const privateToken = await getPrivateToken()
  await orNothing(beforeVersions())
  const answer = await orNothing(fetchAppVersions())
  const versions = answer && dataOf(answer)
  return startRoute({ versions, mustUpdate, user, privateToken })
}
