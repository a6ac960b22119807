import { expect, test } from 'vitest'
import { absenceRule, lockRule } from './absence'
import { currentScreenOf } from './currentScreen'

const usual = { isStarting: false, isOnboarding: false }

test.each([
  ['active', {}, 'check'],
  ['active', { isStarting: true }, 'forget'],
  ['active', { isOnboarding: true }, 'forget'],
  ['inactive', {}, 'store'],
  ['background', { isOnboarding: true }, 'store'],
] as const)('%s with %o: %s', (state, special, rule) =>
  expect(absenceRule(state, { ...usual, ...special })).toBe(rule),
)

test.each([
  [15, 'HomeScreen', undefined, true, undefined],
  [16, 'HomeScreen', undefined, true, true],
  [16, 'HomeScreen', undefined, false, undefined],
  [16, 'LoginStackScreen', 'SetPasswordDailyLogin', true, false],
  [0, 'ForceUpdateNow', undefined, true, false],
])(
  '%i seconds away from %s %s, signed in %s: lock %s',
  (secondsAway, name, nested, isSignedIn, lock) => {
    const params = nested ? { screen: nested } : undefined
    const screen = currentScreenOf({ index: 0, routes: [{ name, params }] })
    expect(lockRule({ secondsAway, isSignedIn, screen })).toBe(lock)
  },
)
