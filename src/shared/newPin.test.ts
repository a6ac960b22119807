import { expect, test } from 'vitest'
import { loadAllTexts } from '../i18n'
import { changeField, errorOf, findWrong, markAll } from './formState'
import { emptyPin, newPinFields } from './newPin'

await loadAllTexts()
const fields = newPinFields()
const empty = { values: emptyPin, marks: {} }
type Form = Parameters<typeof errorOf<typeof emptyPin>>[1]
const errorsOf = (form: Form) => Object.keys(emptyPin).map((name) => errorOf(fields, form, name))

const short = 'New PIN code should be 4 numbers'
const simple = 'Code Must not be sequential or frequent numbers'
const differs = 'Please enter the same PIN code'

test.each([
  ['2580', '2580', '', ''],
  ['٢٥٨٠', '2580', '', ''],
  ['7890', '7890', '', ''],
  ['2580', '', '', differs],
  ['2580', '2581', '', differs],
  ['258', '258', short, short],
  ['4444', '4444', simple, simple],
  ['0123', '0123', simple, simple],
])('the PIN "%s" with "%s" is answered by "%s" and "%s"', (pin, confirmation, ...errors) => {
  let form = changeField(fields, empty, 'pinCode', pin)
  if (confirmation) form = changeField(fields, form, 'confirmPinCode', confirmation)
  expect(errorsOf(form)).toEqual(errors)
  expect(!findWrong(fields, form.values)).toBe(!errors.some(Boolean))
})

test('both fields are marked when the form is submitted with two PINs', () => {
  const values = { pinCode: '2580', confirmPinCode: '2581' }
  const submitted = { values, marks: markAll(fields) }
  expect(errorsOf(submitted)).toEqual([differs, differs])
  expect(errorsOf(changeField(fields, submitted, 'confirmPinCode', '2580'))).toEqual(['', ''])
})

test('an empty form says what is missing, and filling it in clears that', () => {
  const submitted = { values: emptyPin, marks: markAll(fields) }
  expect(errorsOf(submitted)).toEqual(['Please enter PIN code', 'Please confirm PIN code'])
  const form = changeField(fields, submitted, 'pinCode', '2580')
  expect(errorsOf(changeField(fields, form, 'confirmPinCode', '2580'))).toEqual(['', ''])
})
