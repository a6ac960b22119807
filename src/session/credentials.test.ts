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
import { changeHolder, holderNow } from '../store/store'
import { noCredentials, storedCredentials } from './credentials'
import { tryTyped, withPin } from './holderPin'
import { logIn } from './logIn'
import { resetLoginData } from './logOut'
import { replaceCredential } from './replaceCredential'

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

test('a retry finds that the first attempt was successful', async () => {
  await rule('ApplicationUser/UpdatePinCode', { drop: 'after' })
  // The second attempt is refused, since the old PIN is no longer valid. That doesn't mean that nothing was changed.
  await rule('ApplicationUser/CheckLoginV2', { drop: 'after', times: 2 })
  for (const outcome of ['unknown', 'unknown', 'done'])
    expect(await change()).toMatchObject({ outcome })
  expect(await tryTyped('pinCode', '1379')).toBe('right')
})

test('a change that the browser sent twice is done', async () => {
  await rule('ApplicationUser/UpdatePinCode', { isRepeated: true })
  expect(await change()).toMatchObject({ outcome: 'done' })
  expect(await tryTyped('pinCode', '1379')).toBe('right')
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
  ['CheckLoginV2', 1],
  ['Login', 2],
])(
  'nothing is stored nor sent when %s, which checks the stored credentials, ends after a sign-out',
  async (service, logins) => {
    const sent = (name: string) =>
      middleware.send('GET', `sandbox/requests?name=ApplicationUser/${name}`)
    const { length } = await sent(service)
    await rule(`ApplicationUser/${service}`, { delayMs: 200 })
    const late = tryTyped('pinCode', '1111')
    await vi.waitFor(async () => expect(await sent(service)).toHaveLength(length + 1))
    await resetLoginData()
    expect(await late).toBe('redirected')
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
  ['ForgetPinCode', { pin: elsewhere.pin }, 2],
  ['ChangePassword', {}, 0],
  ['ChangePassword', elsewhere, 1],
  ['ForgetPassword', {}, 0],
  ['ForgetPassword', elsewhere, 2],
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
  for (const pin of pins) results.push(await tryTyped('pinCode', pin))
  return results
}

const askWithPin = () => withPin((pin) => isTerminationPending({ WalletID: demo.number, pin }))

test('wrong PINs are counted until a right one, and the fifth signs out', async () => {
  changeHolder({ enableSmartLogin: false })
  expect(await tryAll('1111', '1112', '1113', '1111', demo.pin)).toEqual([
    ...Array(4).fill('wrong'),
    'right',
  ])
  expect(await tryAll('1111', '1112', '1113')).not.toContain('redirected')
  const refusal = { outcome: 'refused', message: expect.stringContaining('1 times') }
  expect(await change('1114')).toMatchObject(refusal)
  // A call with the stored PIN resets the server's count, but not this one.
  expect(await askWithPin()).toMatchObject({ outcome: 'done' })
  expect(await wallet()).toMatchObject({ status: 'active', wrongPins: 0 })
  expect(holderNow().enableSmartLogin).toBe(false)
  expect(await tryTyped('pinCode', '1115')).toBe('redirected')
  expect((await storedCredentials()).pinCode).toBeNull()
  expect(await wallet()).toMatchObject({ status: 'active', wrongPins: 0 })
})

test('wrong PINs count too where a holder has to prove the number again', async () => {
  await tryTyped('pinCode', '1111')
  const lastOTP = await middleware.proveNumber(demo.number)
  const prove = (pinCode: string) => logIn(vi.fn(), { credentials: { lastOTP, pinCode } })
  for (const pin of ['1112', '1113', '1114']) await prove(pin)
  expect((await storedCredentials()).walletID).toBe(demo.number)
  await prove('1115')
  expect(await storedCredentials()).toEqual(noCredentials)
})

test('PINs that are tried without a connection count too', async () => {
  await rule('ApplicationUser/CheckLoginV2', { drop: 'before', times: 0 })
  expect(await tryAll('1111', '1112', '1113', '1114', '1115')).toEqual([
    ...Array(4).fill('unknown'),
    'redirected',
  ])
})

const usable = { profile: 'Full', rudazaUserTokenEntity: { userTokeField: 'T' } }
const signInReply = (rudazaLogin: object) => ({
  succeeded: true,
  msg: '',
  data: { token: 'T', rudazaLogin: { response: 0, ...rudazaLogin } },
})

test.each([
  ['CheckLoginV2', { succeeded: false, msg: 'The service is busy.', data: null }],
  ['Login', { succeeded: false, msg: 'Under maintenance', data: null }],
  ['Login', signInReply({ msg: 'Service unavailable' })],
  ['Login', signInReply({ msg: 'Come back later', data: usable })],
])('a server that refuses every %s for now says nothing about the PIN', async (name, reply) => {
  await rule(`ApplicationUser/${name}`, { reply })
  expect(await tryAll('1111', demo.pin)).toEqual(['unknown', 'right'])
})

test.each([
  ['an action with the old PIN', () => askWithPin()],
  ['the new PIN', () => tryTyped('pinCode', elsewhere.pin)],
])('after a change on another phone %s leads to a new proof', async (_, act) => {
  const opened = vi.spyOn(navigationRef, 'dispatch')
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { pin: elsewhere.pin } },
  })
  for (let presses = 0; presses < 4; presses++) await act()
  expect(opened.mock.lastCall![0]).toMatchObject({
    payload: { routes: [{ name: 'VerificationCodeShared' }] },
  })
  expect((await wallet()).wrongPins).toBeLessThan(3)
  const lastOTP = await middleware.proveNumber(demo.number)
  await logIn(vi.fn(), { credentials: { lastOTP, pinCode: elsewhere.pin } })
  expect(await tryTyped('pinCode', elsewhere.pin)).toBe('right')
  expect(await askWithPin()).toMatchObject({ outcome: 'done', data: false })
})

test('presses of "Change PIN" with a PIN that was changed on another phone do not block the wallet', async () => {
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { pin: elsewhere.pin } },
  })
  for (let presses = 0; presses < 6; presses++)
    expect(await change()).toMatchObject({ outcome: 'refused' })
  expect((await wallet()).wrongPins).toBeLessThan(4)
})

test('a holder who changed PIN and password on another phone has to sign in again', async () => {
  await middleware.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: elsewhere } })
  expect(await tryAll(elsewhere.pin)).toEqual(['redirected'])
  expect(await storedCredentials()).toEqual(noCredentials)
})
