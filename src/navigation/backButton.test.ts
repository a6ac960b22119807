import { expect, test } from 'vitest'
import { backRule } from './backButton'
import { currentScreenOf } from './currentScreen'

test.each([
  ['HomeScreen', undefined, 'closeApp'],
  ['HomeScreen', { screen: 'offers' }, 'closeApp'],
  ['OnBoarding', undefined, 'closeApp'],
  // A half-filled registration must not be left.
  ['RegistrationFlow', { screen: 'Walkthrough' }, 'disabled'],
  ['LoginStackScreen', { screen: 'WalletNumber' }, 'disabled'],
  ['PaymentScreen', { dataToProcess: {} }, 'disabled'],
  ['SetPinFlow', undefined, 'disabled'],
  ['Cliq', undefined, 'goBack'],
  ['MyProfileStackScreen', { screen: 'Cliq' }, 'goBack'],
  ['MyProfileStackScreen', { screen: 'SetPasswordNewCustomer' }, 'disabled'],
  ['ResubmissionStackScreen', { screen: 'RejectedDocumentImages' }, 'disabled'],
  ['ResubmissionStackScreen', { screen: 'RejectAdditionalImage' }, 'goBack'],
  ['Merchant', undefined, 'goBack'],
  ['CardsStackScreen', { screen: 'CardDetails' }, 'goBack'],
])('back on %s with %o: %s', (name, params, rule) =>
  expect(backRule(currentScreenOf({ index: 0, routes: [{ name, params }] }))).toBe(rule),
)

test('the back button is disabled until the navigator is ready', () =>
  expect(backRule(currentScreenOf(undefined))).toBe('disabled'))
