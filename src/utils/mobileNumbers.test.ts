import { expect, test } from 'vitest'
import { getMobileNumber, mobileNumberWithLengthValidation } from './mobileNumbers'

test.each([
  // typed, digits needed, operator or false, local form
  ['0791234567', 10, 'Voza', '0791234567'],
  ['771234567', 9, 'Orange', '0771234567'],
  ['+962 78 123 4567', 12, 'Umniah', '0781234567'],
  ['00962791234567', 14, 'Voza', '0791234567'],
  ['٠٧٧١٢٣٤٥٧٧', 10, 'Orange', '0771234577'],
  // A digit too many must not make it another person's number.
  ['7971234567', 9, 'Voza', '0797123456'],
  ['0761234567', 10, false, '0761234567'],
  ['079123456', 10, false, '0779123456'],
  ['', 14, false, '07'],
  ['0', 14, false, '070'],
  ['441234567890', 14, false, '0734567890'],
])('%s', (typed, length, operator, local) => {
  const check = mobileNumberWithLengthValidation(typed)
  expect(check).toMatchObject({
    length,
    isError: !operator,
    providerType: operator || 'Voza',
  })
  expect(getMobileNumber(check.mobileNumber)).toBe(local)
})
