import type { AppVersionsResponse } from '../../services/appVersions'
import type { UserSettings } from '../../store/accountSlices'

/** A route and what it is opened with. */
type StartRoute =
  | [name: 'AppUnderMaintenance']
  | [name: 'ForceUpdateNow', params: { AppVersionsResponse: AppVersionsResponse }]
  | [name: 'LoginStackScreen', params: { screen: 'SetPasswordDailyLogin' }]
  | [name: 'OnBoarding']

type Facts = {
  maintenance?: string
  versions?: AppVersionsResponse
  /** Which newer version may not be put off. */
  mustUpdate?: 'isForceUpdate' | 'isNeedUpdate'
  user?: UserSettings
  privateToken?: string | null
}

/** The first screen after the splash. */
export function startRoute({
  maintenance,
  versions,
  mustUpdate = 'isForceUpdate',
  user,
  privateToken,
}: Facts): StartRoute {
  if (maintenance === 'active') return ['AppUnderMaintenance']
  if (versions?.[mustUpdate]) return ['ForceUpdateNow', { AppVersionsResponse: versions }]
  if (user?.isLoggedIn && user.walletId && privateToken)
    return ['LoginStackScreen', { screen: 'SetPasswordDailyLogin' }]
  return ['OnBoarding']
}
