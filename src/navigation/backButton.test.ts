import { expect, test } from 'vitest'
import { backRule } from './backButton'
import { currentScreenOf } from './currentScreen'

test.each([
  ['HomeScreen', undefined, 'closeApp'],
  ['HomeScreen', { screen: 'offers' }, 'closeApp'],
  ['OnBoarding', undefined, 'closeApp'],
  // Also stands among the root screens, but a half-filled registration must not be left.
  ['RegistrationFlow', { screen: 'Walkthrough' }, 'disabled'],
  ['LoginStackScreen', { screen: 'WalletNumber' }, 'disabled'],
  ['PaymentScreen', { dataToProcess: {} }, 'disabled'],
  // A part of a listed name, "SetPinFlowShared".
  ['SetPinFlow', undefined, 'disabled'],
  // A part of "CliqTermsAndConditions", but nothing is lost there.
  ['Cliq', undefined, 'goBack'],
  ['MyProfileStackScreen', { screen: 'Cliq' }, 'goBack'],
  ['Merchant', undefined, 'goBack'],
  ['CardsStackScreen', { screen: 'CardDetails' }, 'goBack'],
])('back on %s with %o: %s', (name, params, rule) =>
  expect(backRule(currentScreenOf({ index: 0, routes: [{ name, params }] }))).toBe(rule),
)

test('back before anything is known of the screen is refused', () =>
  expect(backRule(currentScreenOf(undefined))).toBe('disabled'))
