import {
  CommonActions,
  StackActions,
  StackRouter,
  type NavigationState,
} from '@react-navigation/core'
import { expect, test } from 'vitest'
import { asGiven } from './routeParams'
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
    'takes the signed-in screens away on the way to the login',
    ['SplashScreen', 'HomeScreen', 'Merchant'],
    'LoginStackScreen',
    ['SplashScreen', 'LoginStackScreen'],
  ],
  ['and to the notice of a review', ['HomeScreen'], 'WallerUnderReview', ['WallerUnderReview']],
  [
    'takes the login away from whoever got in',
    ['SplashScreen', 'LoginStackScreen'],
    'HomeScreen',
    ['HomeScreen'],
  ],
  [
    'and from whoever has new terms to agree to',
    ['OnBoarding', 'LoginStackScreen'],
    'UpdateOnTerm',
    ['UpdateOnTerm'],
  ],
  [
    'takes the registration away from whoever gives it up',
    ['LoginStackScreen', 'RegistrationFlow'],
    'OnBoarding',
    ['LoginStackScreen', 'OnBoarding'],
  ],
  [
    'finds the stack of a nested screen that is to be a new one',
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

test('routes are plain data, and screens get the functions that they were opened with', () => {
  const rows = { now: () => [] }
  const params = { title: 'Bank', rows, onPick() {} }
  const action = CommonActions.navigate('Merchant', { screen: 'Inner', params })
  const next = router.getStateForAction(stateWith(['HomeScreen']), action, options)
  const held = next?.routes.at(-1)?.params as { params: object }
  expect(held).toEqual({ screen: 'Inner', params: { title: 'Bank', rows: {}, onPick: {} } })
  expect(asGiven(held.params)).toEqual(params)
})
