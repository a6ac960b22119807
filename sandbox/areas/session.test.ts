import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import { demo, openTestClient } from '../testClient'

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient()
})
afterAll(() => client.close())
beforeEach(() => client.reset())

const login = (response: number, data: object = {}, own: object = {}) => ({
  succeeded: true,
  data: { rudazaLogin: { response, data, ...own } },
})
const msg = (word: string) => ({ msg: expect.stringContaining(word) })

test.each([
  ['the main wallet', '01', login(1, { walletStatus: { id: '1' }, balance: '1250.750' })],
  ['too many wrong PINs', '09', login(0, { walletStatus: {} }, msg('blocked'))],
  ['suspended', '10', login(0, { walletStatus: {} }, msg('suspended'))],
  ['frozen', '11', login(0, { profile: 'Freezed' })],
  ['under review', '12', login(0, { walletStatus: { id: '7', stopAppFlag: '1' } })],
  ['sent back', '23', login(1, { basicWallet: { rejectObj: { rejectReason: '3' } } })],
  ['new terms', '17', { data: { coreLogin: { isUpdateTermConfirmed: false } } }],
  ['too many wrong passwords', '08', { succeeded: false }],
])('signing in: %s', async (_, digits, expected) => {
  expect(await client.signIn({ ...demo, number: `07900000${digits}` })).toMatchObject(expected)
})

test('five wrong PINs block the wallet, and a new PIN unblocks it', async () => {
  for (let i = 0; i < 5; i++)
    expect(await client.signIn({ ...demo, pin: '0000' })).toMatchObject(
      i < 4 ? { succeeded: false } : login(0, {}, msg('blocked')),
    )
  expect(await client.signIn()).toMatchObject(login(0, {}, msg('blocked')))

  const holder = { MSISDN: demo.number, IdValue: '9990000001', BirthDate: '15/05/1990' }
  const stranger = { ...holder, BirthDate: '16/05/1990' }
  expect((await client.public('VQ_InitiateSetPIN_V1', stranger)).Response).toBe(0)
  expect((await client.public('VQ_InitiateSetPIN_V1', holder)).Response).toBe(1)
  const reset = { MSISDN: demo.number, NewPIN: '1397', OTP: 'no' }
  expect(await client.public('VQ_ConfirmSetPIN', reset)).toMatchObject({
    Response: -1,
    Msg: 'Invalid OTP',
  })
  await client.public('VQ_ConfirmSetPIN', { ...reset, OTP: await client.codeOf(demo.number) })
  expect(await client.signIn({ ...demo, pin: '1397' })).toMatchObject(login(1))
})

test('a wallet that was opened in a shop gets its PIN and password at the first sign-in', async () => {
  const number = '0790000005'
  const MSISDN = number
  const isFromShop = async () =>
    (await client.post('Registrations/CheckShopsRegistration', { walletID: number })).succeeded
  expect(await isFromShop()).toBe(true)
  const verificationCode = await client.proveNumber(number)
  await client.public('VQ_InitiateSetPIN', { MSISDN })
  const OTP = await client.codeOf(number)
  await client.public('VQ_ConfirmSetPIN', { MSISDN, NewPIN: demo.pin, OTP })
  const credentials = { walletID: number, pinCode: demo.pin, password: demo.password }
  await client.post('Registrations/RegisterShops', { ...credentials, verificationCode })
  expect(await isFromShop()).toBe(false)
  const reply = await client.post('ApplicationUser/Login', { ...credentials, verificationCode })
  expect(reply).toMatchObject(login(1))
})

test('a new wallet is opened from its registration', async () => {
  const walletID = '0785550001'
  const verificationCode = await client.proveNumber(walletID)
  const created = await client.post('Registrations/Create', {
    walletID,
    verificationCode,
    firstNameFront: 'Yasmin',
    lastNameFront: 'Omari',
    firstNameBack: 'ياسمين',
    lastNameBack: 'العمري',
    nationalIDBack: '9981234560',
    dateOfBirthFront: '05/03/1998',
  })
  const { referenceId: registrationID } = created.data.data
  const { password } = demo
  await client.post('Registrations/RegisterWalletNew', { registrationID, password })
  await client.public('VQ_InitiateSetPIN', { MSISDN: walletID })
  const OTP = await client.codeOf(walletID)
  await client.public('VQ_ConfirmSetPIN', { MSISDN: walletID, NewPIN: demo.pin, OTP })
  const { data } = await client.get('Registrations/Get', { searchValue: walletID })
  expect(data.items).toEqual([{ requestId: registrationID, isSetPin: false }])
  await client.post('Registrations/UpdateIsSetPin', { requestId: registrationID })
  expect(await client.signIn({ ...demo, number: walletID })).toMatchObject(
    login(1, { fullNameEn: 'Yasmin Omari', fullNameAr: 'ياسمين العمري' }),
  )
})

describe('a code', () => {
  const send = () => client.public('SendRudazaVerificationCode', { MSISDN: demo.number })
  const check = async (VerificationCode: string) => {
    const sent = { MSISDN: demo.number, VerificationCode }
    return (await client.public('IsValidRudazaVerificationCode', sent)).Response
  }

  test('expires after five wrong attempts', async () => {
    await send()
    const code = await client.codeOf(demo.number)
    for (let i = 0; i < 5; i++) expect(await check('none')).toBe(2)
    expect(await check(code)).toBe(2)
  })

  test('is valid only for its purpose, and for one new password', async () => {
    await client.public('VQ_InitiateSetPIN', { MSISDN: demo.number })
    expect(await check(await client.codeOf(demo.number))).toBe(2)
    const VerificationCode = await client.proveNumber(demo.number)
    const reset = async (NewPassword: string) => {
      const sent = { UserName: demo.number, NewPassword, VerificationCode }
      return (await client.post('ApplicationUser/ForgetPassword', sent)).succeeded
    }
    expect([await reset('Rudaza@456'), await reset('Rudaza@789')]).toEqual([true, false])
  })
})
