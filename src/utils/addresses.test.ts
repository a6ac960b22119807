import { expect, test } from 'vitest'
import { settings } from '../settings'
import { contentAddress } from './addresses'

test.each([
  ['https://wallet.jo', 'receipts/1.pdf', 'https://wallet.jo/receipts/1.pdf'],
  ['https://wallet.jo/', '/receipts/1.pdf', 'https://wallet.jo/receipts/1.pdf'],
  ['https://wallet.jo/content/', 'receipts/1.pdf', 'https://wallet.jo/content/receipts/1.pdf'],
  ['/', 'receipts/1.pdf', '/receipts/1.pdf'],
])('under %s lies %s at %s', (base, path, address) => {
  settings.APP_URL = base
  expect(contentAddress(path)).toBe(address)
})
