import { expect, test } from 'vitest'
import { i18nReady } from '../../i18n'
import { getFirstLetters, getGreeting, shownBalance } from './holder'

test.each([
  ['Leila Omar Haddad', 'LH'],
  ['leila', 'LL'],
  [' ليلى  حداد ', 'لح'],
  ['', 'NA'],
])('the initials of "%s" are %s', (name, initials) => expect(getFirstLetters(name)).toBe(initials))

test.each([
  ['1250.750', true, '1,250.750'],
  ['1234567.5', true, '1,234,567.5'],
  ['999', true, '999'],
  ['12.500', false, '**.***'],
  ['1250.750', false, '****.***'],
  ['', true, '0'],
  ['null', true, '0'],
])('a balance of "%s" (shown: %s) reads %s', (balance, isShown, text) =>
  expect(shownBalance(balance, isShown)).toBe(text),
)

test('the greeting follows the clock', async () => {
  await i18nReady
  const at = (hour: number) => getGreeting({ fullName: 'Leila Haddad' }, new Date(2026, 1, 1, hour))
  expect([at(11), at(12)]).toEqual(['Good Morning, Leila', 'Good Evening, Leila'])
})
