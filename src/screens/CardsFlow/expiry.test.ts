import { expect, test } from 'vitest'
import { isExpired, isExpiring, isWrongExpiry, typeExpiry } from './expiry'

const may = new Date(2025, 4, 31)

test.each([
  ['04/25', true, true],
  ['05/25', true, false],
  ['06/25', false, false],
  ['12/24', true, true],
  ['01/26', false, false],
])('in May 2025 a card of %s is in its last month: %s, over: %s', (expiry, last, over) => {
  expect([isExpiring(expiry, may), isExpired(expiry, may)]).toEqual([last, over])
})

test.each([
  ['1', '', '1'],
  ['13', '1', '1'],
  ['00', '0', '0'],
  ['12', '1', '12/'],
  ['12', '12/', '1'],
  ['05', '0', '05/'],
  ['7', '', ''],
  ['12/3', '12/', '12/3'],
  ['1230', '', '12/30'],
  ['19/30', '', '1'],
])('typing "%s" after "%s" writes "%s"', (typed, before, written) => {
  expect(typeExpiry(typed, before)).toBe(written)
})

test.each(['12/24', '12/31', '13/27', '1a/27'])('the expiry date %s is refused', (expiry) => {
  expect(isWrongExpiry(expiry, may)).toBe(true)
  expect(isWrongExpiry('12/30', may)).toBe(false)
})
