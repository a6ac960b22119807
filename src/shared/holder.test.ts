import { expect, test } from 'vitest'
import { loadAllTexts } from '../i18n'
import { getFirstLetters, getGreeting, nameOf } from './holder'

test.each([
  ['Leila Omar Haddad', 'LH'],
  ['leila', 'LL'],
  [' ليلى  حداد ', 'لح'],
  ['', 'NA'],
])('the initials of "%s" are %s', (name, initials) => expect(getFirstLetters(name)).toBe(initials))

test('after a sign-in in Arabic, English pages show the English name', () =>
  expect(nameOf({ fullName: 'ليلى حداد', FullNameEn: 'Leila Haddad' })).toBe('Leila Haddad'))

test('the greeting follows the clock', async () => {
  await loadAllTexts()
  const at = (hour: number) => getGreeting({ fullName: 'Leila Haddad' }, new Date(2026, 1, 1, hour))
  expect([at(11), at(12)]).toEqual(['Good Morning, Leila', 'Good Evening, Leila'])
})
