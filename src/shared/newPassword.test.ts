import { expect, test } from 'vitest'
import { loadAllTexts } from '../i18n'
import { emptyPasswordEntry, submitPassword, typePassword } from './newPassword'

await loadAllTexts()

const strong = 'Rudaza@123'
const enter = 'Enter your applications password'
const weak = /^Your Password must have a minimum of 8/
const differs = 'Password does not match'

/** `password` and `confirmPassword` in the order in which they are typed. */
const entryOf = (...typed: Partial<typeof emptyPasswordEntry.values>[]) =>
  typed
    .flatMap((fields) => Object.entries(fields))
    .reduce(
      (entry, [name, text]) => typePassword(entry, name as 'password', text),
      emptyPasswordEntry,
    )

test.each([
  [[{ password: strong }], '', ''],
  [[{ password: 'Rudaza-123' }], weak, ''],
  [[{ password: strong, confirmPassword: 'Rudaza@12' }], '', differs],
  [[{ confirmPassword: strong }, { password: strong }], '', ''],
  [[{ confirmPassword: strong }, { password: strong + '4' }], '', differs],
  [[{ password: strong, confirmPassword: strong }, { password: '' }], enter, ''],
  [[{ password: strong }, { password: strong + 'ا' }], '', ''],
])('typing %j is answered by "%s" and "%s"', (typed, password, confirmPassword) => {
  expect(entryOf(...typed).errors).toEqual({
    password: typeof password === 'string' ? password : expect.stringMatching(password),
    confirmPassword,
  })
})

test.each([
  [strong, strong, true],
  [` ${strong} `, ` ${strong} `, true],
  [` ${strong}`, strong, false],
  ['        ', '        ', false],
  ['weakness', 'weakness', false],
  ['', '', false],
])('"%s" and "%s" are accepted: %s', (password, confirmPassword, isAccepted) => {
  expect(submitPassword(entryOf({ password, confirmPassword })).isAccepted).toBe(isAccepted)
})
