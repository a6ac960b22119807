import { expect, test } from 'vitest'
import { lockRule } from './absence'
import { currentScreenOf } from './currentScreen'

const usual = { secondsAway: 16, isSignedIn: true, wasLocked: false }

test.each([
  ['HomeScreen', undefined, { secondsAway: 15 }, undefined],
  ['HomeScreen', undefined, {}, true],
  ['HomeScreen', undefined, { isSignedIn: false }, undefined],
  ['HomeScreen', undefined, { wasLocked: true }, undefined],
  ['OnBoarding', undefined, {}, undefined],
  ['LoginStackScreen', 'SetPasswordDailyLogin', {}, false],
  ['ForceUpdateNow', undefined, { secondsAway: 0 }, false],
])('back at %s %s with %o: lock %s', (name, nested, special, lock) => {
  const params = nested ? { screen: nested } : undefined
  const screen = currentScreenOf({ index: 0, routes: [{ name, params }] })
  expect(lockRule({ ...usual, ...special, screen })).toBe(lock)
})
