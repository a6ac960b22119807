import {
  CommonActions,
  StackActions,
  StackRouter,
  type NavigationState,
} from '@react-navigation/core'
import { expect, test } from 'vitest'
import { rootRules } from './router'

const names = [
  'SplashScreen',
  'OnBoarding',
  'LoginStackScreen',
  'RegistrationFlow',
  'ResubmissionStackScreen',
  'WallerUnderReview',
  'UpdateOnTerm',
  'HomeScreen',
  'Merchant',
]
const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} }
const router = rootRules(StackRouter({}) as never)

const stateWith = (open: string[]) => ({
  key: 'root',
  index: open.length - 1,
  routeNames: names,
  routes: open.map((name) => ({ name, key: name })),
  preloadedRoutes: [],
  type: 'stack',
  stale: false as const,
})

test.each([
  ['goes back to a screen that is open', ['HomeScreen', 'Merchant'], 'HomeScreen', ['HomeScreen']],
  ['opens a new one on top', ['HomeScreen'], 'Merchant', ['HomeScreen', 'Merchant']],
  [
    'finds the stack of a nested screen',
    ['OnBoarding'],
    'BlockWallet',
    ['OnBoarding', 'LoginStackScreen'],
  ],
  [
    'closes the signed-in screens when the login opens',
    ['SplashScreen', 'HomeScreen', 'Merchant'],
    'LoginStackScreen',
    ['SplashScreen', 'LoginStackScreen'],
  ],
  [
    'closes all screens when the notice of a review opens',
    ['HomeScreen'],
    'WallerUnderReview',
    ['WallerUnderReview'],
  ],
  [
    'closes the login when the home page opens',
    ['SplashScreen', 'LoginStackScreen'],
    'HomeScreen',
    ['HomeScreen'],
  ],
  [
    'closes the login when new terms have to be accepted',
    ['OnBoarding', 'LoginStackScreen'],
    'UpdateOnTerm',
    ['UpdateOnTerm'],
  ],
  [
    'closes a registration that is cancelled',
    ['LoginStackScreen', 'RegistrationFlow'],
    'OnBoarding',
    ['LoginStackScreen', 'OnBoarding'],
  ],
  [
    'finds the stack of a nested screen that is pushed',
    ['HomeScreen'],
    StackActions.push('RejectedDocumentImages'),
    ['ResubmissionStackScreen'],
  ],
])('%s', (_, open, target, expected) => {
  const action = typeof target === 'string' ? CommonActions.navigate(target) : target
  const next = router.getStateForAction(stateWith(open), action, options) as NavigationState
  expect(next.routes.map((route) => route.name)).toEqual(expected)
  expect(next.index).toBe(expected.length - 1)
})
