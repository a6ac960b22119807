import { expect, test } from 'vitest'
import type { RemittanceCalculation } from '../../services/remittances'
import { quoteFor } from './useQuote'

test.each([
  ['000', '000', '000 400'],
  ['000', '500', '300 500 400'],
  ['500', '500', '400 500'],
  ['500', undefined, '000 400'],
  ['000', undefined, ''],
])('the delivery option %s uses the quote %s of "%s"', (product, expected, offered) => {
  const quotes = offered.split(' ').map((code) => ({ product: code }) as RemittanceCalculation)
  expect(quoteFor(product, quotes)?.product).toBe(expected)
})
