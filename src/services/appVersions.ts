import { device } from '../platform/device'
import { getIsHuaweiSync } from '../utils/phoneServices'
import { isLatestGreaterThanCurrent } from '../utils/versions'
import { CrudService } from './CrudService'

export type AppVersionsResponse = {
  isNeedUpdate: boolean
  isForceUpdate: boolean
  latestVersion: string
  currentVersion: string
}

type VersionRow = { versionNumber?: string; isForceUpdate?: boolean }

/** Compares the version that was published last with the installed one. Null is a refusal. */
export async function fetchAppVersions(): Promise<AppVersionsResponse | null> {
  const platform = getIsHuaweiSync() ? 'huawei' : device.os
  const newestFirst = { sortingField: 'Created', sortDirections: 'descend' } as const
  const reply = await CrudService.Get<VersionRow>('AppVersions', newestFirst, 0, 1000, platform)
  if (!reply?.succeeded) return null

  const newest = reply.data.items[0]
  const latestVersion = newest?.versionNumber || '0.0.0'
  const currentVersion = device.appVersion || '0.0.0'
  const isNeedUpdate = isLatestGreaterThanCurrent({
    latest: latestVersion,
    current: currentVersion,
  })
  const isForceUpdate = isNeedUpdate && !!newest?.isForceUpdate
  return { isNeedUpdate, isForceUpdate, latestVersion, currentVersion }
}

const WEEK = 7 * 24 * 60 * 60 * 1000

/** Whether to offer a newer version. Who puts one off, at that instant, is left alone for a week. */
export const isOfferDue = (
  versions: AppVersionsResponse | null,
  putOff: string | null,
  now = Date.now(),
) =>
  !!versions?.isNeedUpdate &&
  !versions.isForceUpdate &&
  !(putOff && now - Date.parse(putOff) < WEEK)
