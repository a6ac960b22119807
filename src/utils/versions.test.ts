import { expect, test } from 'vitest'
import { isLatestGreaterThanCurrent } from './versions'

test.each([
  ['3.2.10', '3.2.9', true],
  ['3.10.0', '3.9.9', true],
  ['4.0.0', '3.9.9', true],
  ['3.9.9', '4.0.0', false],
  ['3.2.1', '3.2.1', false],
  ['3.2.1', '3.2', false],
  ['3.3', '3.2.1', true],
  ['1.0.0', undefined, true],
  [undefined, '1.0.0', false],
])('%s is newer than %s: %s', (latest, current, expected) => {
  expect(isLatestGreaterThanCurrent({ latest, current })).toBe(expected)
})
