import { device } from '../platform/device'
import { getIsHuaweiSync } from '../utils/phoneServices'
import { isLatestGreaterThanCurrent } from '../utils/versions'
import { mapAnswer, refused } from './core/answer'
import { flag, or, record, optionalText } from './core/read'
import { CrudService } from './core/rest'

export type AppVersionsResponse = {
  isNeedUpdate: boolean
  isForceUpdate: boolean
  latestVersion: string
  currentVersion: string
}

const version = record({ versionNumber: optionalText, isForceUpdate: or(flag, false) })

/** Compares the latest published version with the installed one. Refused where no store has installed it. */
export async function fetchAppVersions() {
  if (!device.isFromStore) return refused()
  const platform = getIsHuaweiSync() ? 'huawei' : device.os
  const newestFirst = { sortingField: 'Created', sortDirections: 'descend' } as const
  const answer = await CrudService.Get('AppVersions', version, newestFirst, 0, 1000, platform)
  return mapAnswer(answer, ([newest]): AppVersionsResponse => {
    const latestVersion = newest?.versionNumber || '0.0.0'
    const currentVersion = device.appVersion || '0.0.0'
    const isNeedUpdate = isLatestGreaterThanCurrent({
      latest: latestVersion,
      current: currentVersion,
    })
    const isForceUpdate = isNeedUpdate && !!newest?.isForceUpdate
    return { isNeedUpdate, isForceUpdate, latestVersion, currentVersion }
  })
}

const WEEK = 7 * 24 * 60 * 60 * 1000

/**
 * Whether to offer an optional update. After the holder has postponed it, at the time `putOff`, it
 * is offered again a week later.
 */
export const isOfferDue = (
  versions: AppVersionsResponse | undefined,
  putOff: string | null,
  now = Date.now(),
) =>
  !!versions?.isNeedUpdate &&
  !versions.isForceUpdate &&
  !(putOff && now - Date.parse(putOff) < WEEK)
