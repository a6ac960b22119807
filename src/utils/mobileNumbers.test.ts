import { expect, test } from 'vitest'
import { getMobileNumber, mobileNumberWithLengthValidation } from './mobileNumbers'

test.each([
  ['0791234567', '0791234567'],
  ['791234567', '0791234567'],
  ['962791234567', '0791234567'],
  ['+962 (0)79 123 4567', '0791234567'],
  ['\u202a00962-78-1234567\u202c', '0781234567'],
  // Phone books write numbers with hyphens that keep them on one line.
  ['079\u2011123\u20114567', '0791234567'],
  ['٠٧٧١٢٣٤٥٧٧', '0771234577'],
  ['۰۷۹۱۲۳۴۵۶۷', '0791234567'],
  // These resemble a mobile number, or end like the number of another person.
  ['441234567890', ''],
  ['12079123456', ''],
  ['79123456789', ''],
  ['96265551234', ''],
  ['079123456', ''],
  ['0761234567', ''],
  ['Ali 0791234567', ''],
  ['', ''],
])('the wallet of the number "%s" is "%s"', (number, wallet) =>
  expect(getMobileNumber(number)).toBe(wallet),
)

test.each([
  // typed, digits needed, operator or false
  ['0791234567', 10, 'Voza'],
  ['771234567', 9, 'Orange'],
  ['+962 78 123 4567', 12, 'Umniah'],
  ['+962 (0)78 123 4567', 13, 'Umniah'],
  ['00962791234567', 14, 'Voza'],
  // Without its last digit it would be the number of somebody else.
  ['7971234567', 9, false],
  ['0761234567', 10, false],
  ['079123456', 10, false],
  ['', 14, false],
])('while "%s" is typed', (typed, length, operator) =>
  expect(mobileNumberWithLengthValidation(typed)).toMatchObject({
    length,
    isError: !operator,
    providerType: operator || 'Voza',
  }),
)
