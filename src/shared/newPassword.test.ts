import { expect, test } from 'vitest'
import { loadAllTexts } from '../i18n'
import { changeField, errorOf, findWrong } from './formState'
import { emptyPassword, newPasswordFields } from './newPassword'

await loadAllTexts()
const fields = newPasswordFields()

const strong = 'Rudaza@123'
const enter = 'Enter your applications password'
const weak = /^Your Password must have a minimum of 8/
const differs = 'Password does not match'

/** `password` and `confirmPassword` in the order in which they are typed. */
const formOf = (...typed: Partial<typeof emptyPassword>[]) =>
  typed
    .flatMap((texts) => Object.entries(texts))
    .reduce((form, [name, text]) => changeField(fields, form, name, text), {
      values: emptyPassword,
      marks: {},
    })

test.each([
  [[{ password: strong }], '', ''],
  [[{ password: 'Rudaza-123' }], weak, ''],
  [[{ password: strong, confirmPassword: 'Rudaza@12' }], '', differs],
  [[{ confirmPassword: strong }, { password: strong }], '', ''],
  [[{ confirmPassword: strong }, { password: strong + '4' }], '', differs],
  [[{ password: strong, confirmPassword: strong }, { password: '' }], enter, ''],
  [[{ password: strong }, { password: strong + 'ا' }], '', ''],
])('typing %j is answered by "%s" and "%s"', (typed, password, confirmPassword) => {
  const form = formOf(...typed)
  expect(errorOf(fields, form, 'password')).toMatch(password || /^$/)
  expect(errorOf(fields, form, 'confirmPassword')).toBe(confirmPassword)
})

test.each([
  [strong, strong, true],
  [` ${strong} `, ` ${strong} `, true],
  [` ${strong}`, strong, false],
  ['        ', '        ', false],
  ['weakness', 'weakness', false],
  ['', '', false],
])('"%s" and "%s" are accepted: %s', (password, confirmPassword, isAccepted) => {
  expect(!findWrong(fields, { password, confirmPassword })).toBe(isAccepted)
})
