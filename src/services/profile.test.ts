import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { demo, openTestClient } from '../../sandbox/testClient'
import { settings } from '../settings'
import {
  AddAlias,
  ChangeAlias,
  getWalletAliases,
  VQ_AliasAdd_SendOTP,
  VQ_IsAliasUsed,
} from './aliases'
import { ChangeAndLimits } from './chargeLimits'
import { setPrivateToken, setSecureWalletID } from './core/deviceStorage'
import { ChangePasswords, UpdatePinCode } from './credentialServices'
import {
  GetLimitProfilesAllAmountCount,
  GetLimitProfilesConfig,
  GetLimitProfilesDocuments,
} from './limitProfiles'
import { FAQQuestion } from './questions'
import { isTerminationPending, requestTermination } from './termination'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())
beforeEach(async () => {
  await middleware.reset()
  await setSecureWalletID(demo.number)
  await setPrivateToken((await middleware.signIn(demo)).data.token)
})

const state = () => middleware.send('GET', 'sandbox/state')

test('an alias is available, then taken, and can be changed with an SMS code', async () => {
  const wanted = { Alias: 'LEILA5', MSISDN: demo.number }
  expect(await VQ_IsAliasUsed(wanted)).toMatchObject({ outcome: 'done' })
  expect(await AddAlias({ Alias: 'LEILA5', OTP: '0' })).toMatchObject({ outcome: 'refused' })
  await VQ_AliasAdd_SendOTP()
  const OTP = (await state()).codes[demo.number]
  const renamed = await ChangeAlias({ Alias_New: 'LEILA5', Alias_Old: 'LEILAH', OTP })
  expect(renamed).toMatchObject({ outcome: 'done' })
  expect(await VQ_IsAliasUsed(wanted)).toMatchObject({ outcome: 'refused' })
  expect(await getWalletAliases()).toMatchObject({ data: [{}, { Alias: 'LEILA5' }] })
})

test('changing a credential needs the old one, and returns a token', async () => {
  const password = { UserName: demo.number, NewPassword: 'Other@456' }
  expect(await ChangePasswords({ ...password, oldPassword: 'x' })).toMatchObject({
    message: 'Unvalid Old Password',
  })
  const changed = await ChangePasswords({ ...password, oldPassword: demo.password })
  expect(changed).toMatchObject({ outcome: 'done', data: { token: expect.stringMatching(/./) } })
  expect(await UpdatePinCode({ oldPin: demo.pin, newPin: '1379' })).toMatchObject({
    outcome: 'done',
  })
})

test('the replies about limits, charges and questions are readable', async () => {
  expect(await GetLimitProfilesConfig()).toMatchObject({ data: { current: {}, next: {} } })
  expect(await GetLimitProfilesAllAmountCount()).toMatchObject({ outcome: 'done' })
  const papers = { Data: [{ Label: 'Salary Slip' }, {}, {}] }
  expect(await GetLimitProfilesDocuments({ LanguageID: '1' })).toMatchObject({ data: papers })
  expect(await ChangeAndLimits()).toMatchObject({
    data: { first: { charges: expect.arrayContaining([expect.anything()]) } },
  })
  expect(await FAQQuestion()).toMatchObject({ data: [{}, {}, {}, {}, {}] })
})

test('a profile without upper limits and a month without payments are readable', async () => {
  const answer = (name: string, Data: unknown) =>
    middleware.send('POST', 'sandbox/rules', { name, reply: { Response: 1, Data } })
  const lowest = { NoOfTrx: 30, MonthlyMinAmount: '0', MonthlyMaxAmount: '2000' }
  const highest = { NoOfTrx: null, MonthlyMinAmount: '2000', MonthlyMaxAmount: null }
  await answer('VQ_GetLimitProfilesConfig', [lowest, highest])
  expect(await GetLimitProfilesConfig()).toMatchObject({
    data: { next: { MonthlyMinAmount: 2_000_000 } },
  })
  await answer('VQ_GetLimitProfilesAllAmountCount', { Dailycount: null, Monthlyamount: null })
  expect(await GetLimitProfilesAllAmountCount()).toMatchObject({
    data: { Dailycount: 0, Monthlyamount: 0 },
  })
})

test('closing a wallet needs its PIN, and is then pending', async () => {
  const holder = { WalletID: demo.number, pin: demo.pin }
  expect(await isTerminationPending(holder)).toMatchObject({ data: false })
  const order = { ...holder, Reason: '2' }
  expect(await requestTermination({ ...order, pin: '0000' })).toMatchObject({ outcome: 'refused' })
  expect(await requestTermination(order)).toMatchObject({ outcome: 'done' })
  expect(await isTerminationPending(holder)).toMatchObject({ data: true })
})

test('a missing list of required documents doesn’t mean that none is required', async () => {
  const reply = { Response: 1, Comment: '' }
  await middleware.send('POST', 'sandbox/rules', { name: 'VQ_GetLimitProfilesDocuments', reply })
  expect(await GetLimitProfilesDocuments({ LanguageID: '1' })).toEqual({ outcome: 'unknown' })
})
