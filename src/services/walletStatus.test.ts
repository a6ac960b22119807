import { expect, test } from 'vitest'
import { getWalletFieldByName } from './kycInquiry'
import { getWalletIsUnderReview, getWalletNeedUpdate } from './walletStatus'

test.each([
  ['4', true, false],
  [4, true, false],
  ['10', true, false],
  ['3', false, true],
  ['1', false, false],
  ['04', false, false],
  [undefined, false, false],
])('a wallet with the status %j', (id, needsUpdate, isUnderReview) => {
  const status = { id } as { id: string }
  expect(getWalletNeedUpdate(status)).toBe(needsUpdate)
  expect(getWalletIsUnderReview(status)).toBe(isUnderReview)
})

test.each([
  ['nationality', 'Nationality'],
  // The field itself, not the one before it that has its name in it.
  ['address', 'address'],
  ['WorkAddress', 'workAddress'],
  ['city', 'Address_City'],
  ['email', undefined],
])('the field "%s"', (name, found) => {
  const names = ['Nationality', 'Address_City', 'workAddress', 'address']
  const fields = names.map((FeildName) => ({ FeildName, Value: '', RequiresUpdate: '0' }))
  expect(getWalletFieldByName(fields, name).FeildName).toBe(found)
})
