import type { AppVersionsResponse } from '../../services/appVersions'
import type { UserSettings } from '../../store/accountSlices'

/** A route with its parameters. */
type StartRoute =
  | [name: 'AppUnderMaintenance']
  | [name: 'ForceUpdateNow', params: { AppVersionsResponse: AppVersionsResponse }]
  | [name: 'LoginStackScreen', params: { screen: 'SetPasswordDailyLogin' }]
  | [name: 'OnBoarding']

type Facts = {
  maintenance?: string
  versions?: AppVersionsResponse
  /** The server's flag that makes an update mandatory. */
  mustUpdate?: 'isForceUpdate' | 'isNeedUpdate'
  user?: UserSettings
  privateToken?: string | null
}

/** Returns the first screen after the splash screen. */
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
