import { expect, test } from 'vitest'
import { getWalletFieldByName } from './kycInquiry'
import {
  getWalletCloseForUpdate,
  getWalletIsUnderReview,
  getWalletNeedUpdate,
  getWalletNeedUpdateForKYC,
} from './walletStatus'

test.each([
  ['0', { needsUpdate: true }],
  ['4', { needsUpdate: true, forKYC: true }],
  [4, { needsUpdate: true, forKYC: true }],
  ['10', { needsUpdate: true, isClosed: true }],
  ['3', { isUnderReview: true }],
  ['1', {}],
  ['04', {}],
  [undefined, {}],
])('a wallet with the status %j', (id, expected) => {
  const status = { id } as { id: string }
  expect({
    needsUpdate: getWalletNeedUpdate(status),
    forKYC: getWalletNeedUpdateForKYC(status),
    isClosed: getWalletCloseForUpdate(status),
    isUnderReview: getWalletIsUnderReview(status),
  }).toEqual({
    needsUpdate: false,
    forKYC: false,
    isClosed: false,
    isUnderReview: false,
    ...expected,
  })
})

test.each([
  ['nationality', 'Nationality'],
  ['WorkAddress', 'workAddress'],
  ['city', 'Address_City'],
  ['email', undefined],
])('the field "%s"', (name, found) => {
  const names = ['Nationality', 'Address_City', 'workAddress', 'city']
  const fields = names.map((FeildName) => ({ FeildName, Value: '', RequiresUpdate: '0' }))
  expect(getWalletFieldByName(fields, name).FeildName).toBe(found)
})
