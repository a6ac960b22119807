import { expect, test } from 'vitest'
import { loadAllTexts } from '../../i18n'
import { emptyPinEntry, submitPin, typePin } from './newPin'

await loadAllTexts()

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
  let entry = typePin(emptyPinEntry, 'pinCode', pin)
  if (confirmation) entry = typePin(entry, 'confirmPinCode', confirmation)
  expect(Object.values(entry.errors)).toEqual(errors)
  expect(submitPin(entry).isAccepted).toBe(!errors.some(Boolean))
})

test('an empty form says what is missing, and filling it in clears that', () => {
  const { entry, isAccepted } = submitPin(emptyPinEntry)
  expect(isAccepted).toBe(false)
  expect(entry.errors).toEqual({
    pinCode: 'Please enter PIN code',
    confirmPinCode: 'Please confirm PIN code',
  })
  const filled = typePin(typePin(entry, 'pinCode', '2580'), 'confirmPinCode', '2580')
  expect(submitPin(filled).isAccepted).toBe(true)
})
