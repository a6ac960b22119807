import { expect, test } from 'vitest'
import { dinars, toFils } from './amounts'

test.each([
  ['1250.75', 1_250_750, '1,250.750'],
  ['1,250.750', 1_250_750, '1,250.750'],
  [0.1 + 0.2, 300, '0.300'],
  ['-100', -100_000, '-100.000'],
  ['64.1', 64_100, '64.100'],
  ['1234567.5', 1_234_567_500, '1,234,567.500'],
  ['12,5', NaN, '—'],
  ['', NaN, '—'],
  [undefined, NaN, '—'],
])('%s dinars are %s fils, read as %s', (amount, fils, read) => {
  expect(toFils(amount)).toBe(fils)
  expect(dinars(toFils(amount))).toBe(read)
})
