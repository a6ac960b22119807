/*
 * Checks which first screen startRoute picks, and above all which fact wins when several apply.
 */
import { expect, test } from 'vitest'
import { startRoute } from './startRoute'

const forced = {
  isNeedUpdate: true,
  isForceUpdate: true,
  latestVersion: '3.5.0',
  currentVersion: '3.4.9',
}
/**
 * Differs from forced in one flag only, so it forces an update just where mustUpdate is
 * 'isNeedUpdate'.
 */
const optional = { ...forced, isForceUpdate: false }
/**
 * Together with privateToken this is all a login needs. The last rows take away one fact at a time
 * and expect OnBoarding.
 */
const user = { isLoggedIn: true, walletId: '0790000001' }
const privateToken = 'token'

// Only the route's name is compared, not its parameters.
test.each([
  [
    'maintenance before all else',
    { maintenance: 'active', versions: forced },
    'AppUnderMaintenance',
  ],
  ['any other switch', { maintenance: 'soon' }, 'OnBoarding'],
  ['a forced update', { versions: forced, user, privateToken }, 'ForceUpdateNow'],
  ['an optional update', { versions: optional, user, privateToken }, 'LoginStackScreen'],
  [
    'an optional update where every one is a must',
    { versions: optional, mustUpdate: 'isNeedUpdate' },
    'ForceUpdateNow',
  ],
  ['a known wallet', { user, privateToken }, 'LoginStackScreen'],
  ['a known wallet without a token', { user, privateToken: null }, 'OnBoarding'],
  ['no wallet number', { user: { ...user, walletId: '' }, privateToken }, 'OnBoarding'],
  ['a holder who signed out', { user: {}, privateToken }, 'OnBoarding'],
] as const)('%s', (_, facts, route) => expect(startRoute(facts)[0]).toBe(route))
