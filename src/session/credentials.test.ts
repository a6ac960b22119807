import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { demo, openTestClient } from '../../sandbox/testClient'
import { loadAllTexts } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import { getPrivateToken } from '../services/core/deviceStorage'
import type { Answer } from '../services/core/answer'
import { GetPublicToken } from '../services/core/tokens'
import { ChangePasswords, ForgetPinCode, UpdatePinCode } from '../services/credentialServices'
import { ForgetPassword } from '../services/loginServices'
import { isTerminationPending } from '../services/termination'
import { settings } from '../settings'
import { noCredentials, storedCredentials } from './credentials'
import { tryPin, withPin, wrongPinText } from './holderPin'
import { logIn } from './logIn'
import { resetLoginData } from './logOut'
import { replaceCredential } from './replaceCredential'
import { getStoredCredential } from './validCredentials'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  await loadAllTexts()
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())
vi.spyOn(navigationRef, 'isReady').mockReturnValue(true)
vi.spyOn(navigationRef, 'dispatch').mockReturnValue()

const rule = (name: string, how: object) =>
  middleware.send('POST', 'sandbox/rules', { name, ...how })
const change = (old = demo.pin) =>
  replaceCredential('pinCode', '1379', () => UpdatePinCode({ oldPin: old, newPin: '1379' }), old)

beforeEach(async () => {
  await middleware.reset()
  await GetPublicToken()
  const lastOTP = await middleware.proveNumber(demo.number)
  const { pin: pinCode, password, number: walletID } = demo
  await logIn(vi.fn(), { credentials: { lastOTP, pinCode, password, walletID } })
})

test.each([
  ['after', 'done', '1379'],
  ['before', 'refused', demo.pin],
])('a change whose connection is lost %s it was done is %s', async (drop, outcome, pinCode) => {
  const token = await getPrivateToken()
  await rule('ApplicationUser/UpdatePinCode', { drop })
  expect(await change()).toMatchObject({ outcome })
  expect((await storedCredentials()).pinCode).toBe(pinCode)
  expect(await getPrivateToken()).not.toBe(token)
})

/** Drops the reply to the change, and the reply to the check that follows it. */
async function loseChange(drop: string) {
  await rule('ApplicationUser/UpdatePinCode', { drop })
  await rule('ApplicationUser/CheckLoginV2', { drop })
  expect(await change()).toMatchObject({ outcome: 'unknown' })
}

test.each([
  ['after', '1379'],
  ['before', demo.pin],
])(
  'when the connection was lost %s the PIN was changed, the valid PIN is found out later',
  async (drop, pin) => {
    await loseChange(drop)
    expect(await getStoredCredential('pinCode')).toMatchObject({ outcome: 'done', data: pin })
  },
)

test('a retry finds that the first attempt was successful', async () => {
  await loseChange('after')
  expect(await change()).toMatchObject({ outcome: 'done' })
})

test('after a change by SMS code without an answer, the next choice tells that it was done', async () => {
  await middleware.public('VQ_InitiateSetPIN', { MSISDN: demo.number })
  const OTP = await middleware.codeOf(demo.number)
  const choose = (newPin: string) =>
    replaceCredential('pinCode', newPin, () => ForgetPinCode({ newPin, OTP }))
  await rule('ApplicationUser/ForgetPinCode', { drop: 'after' })
  await rule('ApplicationUser/CheckLoginV2', { drop: 'before' })
  expect(await choose('1379')).toMatchObject({ outcome: 'unknown' })
  const message = expect.stringContaining('Your earlier change was done')
  expect(await choose('2468')).toMatchObject({ outcome: 'refused', message })
  expect(await choose('1379')).toMatchObject({ outcome: 'done' })
  expect(await tryPin('1379')).toBe('right')
})

test('an answer that comes after a sign-out is not stored', async () => {
  await rule('ApplicationUser/UpdatePinCode', { delayMs: 200 })
  const late = change()
  const sent = () => middleware.send('GET', 'sandbox/requests?name=ApplicationUser/UpdatePinCode')
  await vi.waitFor(async () => expect(await sent()).toHaveLength(1))
  await resetLoginData()
  expect(await late).toMatchObject({ outcome: 'done' })
  expect([await getPrivateToken(), await storedCredentials()]).toEqual([null, noCredentials])
})

test.each([
  ['CheckLoginV2', 2],
  ['Login', 3],
])(
  'a right PIN is neither stored nor sent again when %s ends after a sign-out',
  async (service, logins) => {
    // After a wrong PIN the server is asked about the right one too.
    await tryPin('1111')
    const sent = (name: string) =>
      middleware.send('GET', `sandbox/requests?name=ApplicationUser/${name}`)
    const { length } = await sent(service)
    await rule(`ApplicationUser/${service}`, { delayMs: 200 })
    const late = tryPin(demo.pin)
    await vi.waitFor(async () => expect(await sent(service)).toHaveLength(length + 1))
    await resetLoginData()
    expect(await late).toBe('signedOut')
    expect(await sent('Login')).toHaveLength(logins)
    expect([await getPrivateToken(), await storedCredentials()]).toEqual([null, noCredentials])
  },
)

const wallet = async () => (await middleware.send('GET', 'sandbox/state')).wallets[demo.number]

const [UserName, NewPassword] = [demo.number, 'Other@456']
/** The changes of a credential, by the service that makes them. */
const changes: Record<string, (old: { pin: string; password: string }) => Promise<Answer>> = {
  UpdatePinCode: ({ pin }) => change(pin),
  ForgetPinCode: () =>
    replaceCredential('pinCode', '1379', () => ForgetPinCode({ newPin: '1379', OTP: '0000' })),
  ChangePassword: ({ password: old }) =>
    replaceCredential(
      'password',
      NewPassword,
      () => ChangePasswords({ UserName, oldPassword: old, NewPassword }),
      old,
    ),
  ForgetPassword: () =>
    replaceCredential('password', NewPassword, () =>
      ForgetPassword({ UserName, NewPassword, VerificationCode: '00000' }),
    ),
}
const elsewhere = { pin: '8642', password: 'Elsewhere@1' }

test.each([
  ['UpdatePinCode', {}, 0],
  ['UpdatePinCode', elsewhere, 1],
  ['ForgetPinCode', {}, 0],
  ['ForgetPinCode', { pin: elsewhere.pin }, 3],
  ['ChangePassword', {}, 0],
  ['ChangePassword', elsewhere, 0],
  ['ForgetPassword', {}, 0],
  ['ForgetPassword', elsewhere, 3],
])(
  'a wallet is not blocked by %s without an answer, changed on another phone: %j',
  async (service, changed, wrong) => {
    await middleware.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: changed } })
    await rule(`ApplicationUser/${service}`, { http: 500, times: 8 })
    for (let presses = 0; presses < 8; presses++) {
      const { outcome } = await changes[service]!({ ...demo, ...changed })
      expect(outcome).not.toBe('done')
    }
    const { status, wrongPins, wrongPasswords } = await wallet()
    expect([status, Math.max(wrongPins, wrongPasswords)]).toEqual(['active', wrong])
  },
)

const tryAll = async (...pins: string[]) => {
  const results = []
  for (const pin of pins) results.push(await tryPin(pin))
  return results
}

const askWithPin = () => withPin((pin) => isTerminationPending({ WalletID: demo.number, pin }))

test('wrong PINs are counted until a right one, and the fifth signs out', async () => {
  expect(await tryAll('1111', '1112', '1113', '1111', demo.pin)).toEqual([
    ...Array(4).fill('wrong'),
    'right',
  ])
  expect(await tryAll('1111', '1112', '1113')).not.toContain('signedOut')
  const refusal = { outcome: 'refused', message: expect.stringContaining('1 times') }
  expect(await change('1114')).toMatchObject(refusal)
  // A call with the stored PIN resets the server's count, but not this one.
  expect(await askWithPin()).toMatchObject({ outcome: 'done' })
  expect(await wallet()).toMatchObject({ status: 'active', wrongPins: 0 })
  expect(await tryPin('1115')).toBe('signedOut')
  expect((await storedCredentials()).pinCode).toBeNull()
  expect(await wallet()).toMatchObject({ status: 'active', wrongPins: 0 })
})

test('a right PIN is accepted after the client was closed while it was checked', async () => {
  await tryPin('1111')
  await rule('ApplicationUser/CheckLoginV2', { delayMs: 1000 })
  const closed = tryPin(demo.pin)
  const sent = () => middleware.send('GET', 'sandbox/requests?name=ApplicationUser/CheckLoginV2')
  await vi.waitFor(async () => expect(await sent()).toHaveLength(2))
  expect(await tryPin(demo.pin)).toBe('right')
  await closed
})

test('PINs that are tried without a connection count too', async () => {
  await rule('ApplicationUser/CheckLoginV2', { drop: 'before', times: 0 })
  expect(await tryAll('1111', '1112', '1113', '1114', '1115')).toEqual([
    ...Array(4).fill('unknown'),
    'signedOut',
  ])
})

test('a PIN that was changed on another phone is accepted with the last try, and the stored old one does not block the wallet', async () => {
  await middleware.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: { pin: '1379' } } })
  for (let presses = 0; presses < 6; presses++)
    expect(await askWithPin()).toMatchObject({ outcome: 'refused' })
  expect(await wallet()).toMatchObject({ status: 'active', wrongPins: 1 })
  expect(await tryAll('1111', '1112')).toEqual(['wrong', 'wrong'])
  expect(await wrongPinText()).toContain('1 times')
  expect(await tryAll('1379')).toEqual(['right'])
  expect(await askWithPin()).toMatchObject({ outcome: 'done', data: false })
})

test('presses of "Change PIN" with a PIN that was changed on another phone do not block the wallet', async () => {
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { pin: elsewhere.pin } },
  })
  for (let presses = 0; presses < 6; presses++)
    expect(await change()).toMatchObject({ outcome: 'refused' })
  expect((await wallet()).status).toBe('active')
})

test('a holder who changed PIN and password on another phone has to sign in again', async () => {
  await middleware.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: elsewhere } })
  expect(await tryAll(elsewhere.pin)).toEqual(['signedOut'])
  expect(await storedCredentials()).toEqual(noCredentials)
})
