import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { demo, openTestClient } from '../../sandbox/testClient'
import { loadAllTexts } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import { app } from '../platform/app'
import { push } from '../platform/push'
import {
  getPrivateToken,
  getStorageLastInactive,
  secureStorage,
  setStorageLastInactive,
} from '../services/core/deviceStorage'
import { GetPublicToken } from '../services/core/tokens'
import { CheckLogin } from '../services/loginServices'
import { settings } from '../settings'
import { fetchUserBalance } from '../store/cardSlices'
import { fillLoginDataForm } from '../store/flowForms'
import { store } from '../store/store'
import { noCredentials, storedCredentials } from './credentials'
import { logIn } from './logIn'
import { resetLoginData } from './logOut'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  await loadAllTexts()
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

vi.spyOn(navigationRef, 'isReady').mockReturnValue(true)
vi.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never)
vi.spyOn(app, 'restart').mockReturnValue()
const dispatch = vi.spyOn(navigationRef, 'dispatch').mockReturnValue()
const tell = vi.fn()
beforeEach(async () => {
  await middleware.reset()
  await resetLoginData()
  await GetPublicToken()
  vi.clearAllMocks()
})

const user = () => store.getState().userSettings.UserSettings
const openedRoutes = () =>
  dispatch.mock.calls.map(([action]) => (action as { payload: { name: string } }).payload.name)

/** Signs in with everything that a holder types. */
async function signIn({
  number = demo.number,
  pinCode = demo.pin,
  signal = undefined as AbortSignal | undefined,
} = {}) {
  const lastOTP = await middleware.proveNumber(number)
  const credentials = { password: demo.password, pinCode, lastOTP, walletID: number }
  return logIn(tell, { credentials, signal })
}

test.each([
  ['01', 'HomeScreen'],
  ['09', 'BlockWallet'],
  ['10', 'SuspendedWallet'],
  ['11', 'FreezedWallet'],
  ['12', 'WallerUnderReview'],
  ['23', 'RejectedConfirmLivenessCheck'],
])('a sign-in to wallet %s opens %s', async (digits, place) => {
  const number = `07900000${digits}`
  const isIn = !place.endsWith('Wallet') && place !== 'WallerUnderReview'
  expect(!!(await signIn({ number }))).toBe(isIn)
  expect(openedRoutes()).toEqual([place])
  expect(user()).toEqual(isIn ? expect.objectContaining({ walletId: number }) : {})
  expect((await storedCredentials()).walletID).toBe(isIn ? number : null)
})

test('a wrong PIN is refused and not stored', async () => {
  await signIn()
  expect(await signIn({ pinCode: '0000' })).toBeUndefined()
  expect(openedRoutes()).toEqual(['HomeScreen'])
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ title: 'Wrong code' }))
  expect((await storedCredentials()).pinCode).toBe(demo.pin)
})

test.each([
  ['the password', { password: 'Elsewhere@1' }, 'LoginStackScreen'],
  ['the PIN', { pin: '8642' }, 'VerificationCodeShared'],
])(
  'after %s was changed on another phone, stored credentials are sent once',
  async (_, changed, place) => {
    await signIn()
    await secureStorage.delete('privateToken')
    await middleware.send('PATCH', 'sandbox/state', { wallets: { [demo.number]: changed } })
    for (let renewals = 0; renewals < 6; renewals++) await logIn(tell, { isRenew: true })
    await vi.waitFor(() =>
      expect(dispatch.mock.lastCall![0]).toMatchObject({ payload: { routes: [{ name: place }] } }),
    )
    expect(tell).not.toHaveBeenCalled()
    const { wrongPins, wrongPasswords } = (await middleware.state()).wallets[demo.number]!
    expect(Math.max(wrongPins, wrongPasswords)).toBeLessThan(3)
  },
)

test.each([
  ['refuses', {}],
  ['does not know', { name: 'ApplicationUser/RenewToken', http: 401 }],
])('a server with new keys, which %s the old token, signs the holder in', async (_, rule) => {
  await signIn()
  const token = await getPrivateToken()
  await middleware.send('PATCH', 'sandbox/state', { tokens: { newKeysAt: Date.now() } })
  if ('name' in rule) await middleware.send('POST', 'sandbox/rules', rule)
  const { number: walletID, password } = demo
  const check = await CheckLogin({ walletID, password, loginLogs: null })
  expect(check).toMatchObject({ outcome: 'done' })
  expect(await logIn(tell, { isRenew: true })).toBeDefined()
  expect([null, token]).not.toContain(await getPrivateToken())
  expect(tell).not.toHaveBeenCalled()
})

test('a late check of an old password does not sign out the next holder', async () => {
  await signIn()
  await secureStorage.delete('privateToken')
  const wallets = { [demo.number]: { password: 'Elsewhere@1' } }
  await middleware.send('PATCH', 'sandbox/state', { wallets })
  const name = 'ApplicationUser/CheckLoginV2'
  await middleware.send('POST', 'sandbox/rules', { name, delayMs: 1000 })
  const late = logIn(tell, { isRenew: true })
  await vi.waitFor(async () =>
    expect(await middleware.send('GET', `sandbox/requests?name=${name}`)).toHaveLength(1),
  )
  await resetLoginData()
  await signIn({ number: '0790000002' })
  await late
  expect(user()).toMatchObject({ walletId: '0790000002', isLoggedIn: true })
})

test('a new PIN is not called wrong while nobody knows whether the stored password is valid', async () => {
  await signIn()
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { password: 'Elsewhere@1' } },
  })
  const lost = { name: 'ApplicationUser/CheckLoginV2', http: 500, isDone: true }
  await middleware.send('POST', 'sandbox/rules', lost)
  await logIn(tell, { credentials: { pinCode: demo.pin } })
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ title: 'Please try again' }))
  expect((await middleware.state()).wallets[demo.number]!.wrongPasswords).toBe(1)
})

test('no credential stays in the store after a sign-in', async () => {
  store.dispatch(fillLoginDataForm({ password: demo.password, LatOTP: '40817' }))
  await signIn()
  expect(JSON.stringify(store.getState())).not.toMatch(/Rudaza@123|40817/)
})

test('a renewal without an answer changes nothing', async () => {
  await signIn()
  await middleware.send('POST', 'sandbox/rules', {
    name: 'ApplicationUser/RenewToken',
    drop: 'after',
  })
  expect(await logIn(tell, { isRenew: true })).toBeUndefined()
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ title: 'Please try again' }))
  expect(openedRoutes()).toEqual(['HomeScreen'])
  expect(user()).toMatchObject({ walletId: demo.number, isLoggedIn: true })
})

test('a renewal that leaves out the profile keeps the holder’s name', async () => {
  await signIn()
  const walletStatus = { id: '4', stopAppFlag: '0' }
  const data = { walletStatus, rudazaUserTokenEntity: { userTokeField: 'T' } }
  const reply = { succeeded: true, msg: 'Success', data: { rudazaLogin: { response: 1, data } } }
  await middleware.send('POST', 'sandbox/rules', { name: 'ApplicationUser/RenewToken', reply })
  await logIn(tell, { isRenew: true })
  expect(user()).toMatchObject({ walletStatus, fullName: 'Leila Haddad' })
})

test('a renewal in the background does not put off the lock', async () => {
  await signIn()
  await setStorageLastInactive(String(Date.now() - 20_000))
  await logIn(tell, { isRenew: true })
  expect(await getStorageLastInactive()).toBeGreaterThan(15)
})

test('a renewal tells a signed-in holder that the wallet was frozen', async () => {
  await signIn()
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { status: 'frozen' } },
  })
  await logIn(tell, { isRenew: true })
  expect(openedRoutes()).toEqual(['HomeScreen', 'FreezedWallet'])
})

test('a sign-out removes what belongs to the holder, also when an answer comes late', async () => {
  await signIn()
  await store.dispatch(fetchUserBalance())
  expect(fetchUserBalance.known(store.getState())).toBe('1250.750')

  await middleware.send('POST', 'sandbox/rules', {
    name: 'ApplicationUser/RenewToken',
    delayMs: 200,
  })
  const late = logIn(tell)
  await vi.waitFor(async () =>
    expect(
      await middleware.send('GET', 'sandbox/requests?name=ApplicationUser/RenewToken'),
    ).toHaveLength(1),
  )
  await resetLoginData()
  expect(await late).toBeUndefined()

  expect(user()).toEqual({})
  expect(fetchUserBalance.known(store.getState())).toBeUndefined()
  expect([await getPrivateToken(), await storedCredentials()]).toEqual([null, noCredentials])
  expect(openedRoutes()).toEqual(['HomeScreen'])
})

test('another holder who signs in without a sign-out gets a session of their own', async () => {
  await signIn()
  await store.dispatch(fetchUserBalance())
  await signIn({ number: '0790000002' })
  expect(user()).toMatchObject({ walletId: '0790000002', fullName: 'Khaled Nasser' })
  expect(fetchUserBalance.known(store.getState())).toBeUndefined()
})

test('a phone gets the push messages of the wallet that is signed in, and of no other', async () => {
  vi.spyOn(push, 'subscribe').mockResolvedValue('this phone')
  const isLinked = async () => {
    const { wallets } = await middleware.state()
    return [demo.number, '0790000002'].map((number) => wallets[number]!.pushId === 'this phone')
  }
  await signIn()
  await vi.waitFor(async () => expect(await isLinked()).toEqual([true, false]))
  const name = 'ApplicationUser/UpdatePlayerID'
  await middleware.send('POST', 'sandbox/rules', { name, drop: 'before' })
  await resetLoginData()
  // The sign-in is cancelled while the server works.
  const request = 'ApplicationUser/Login'
  await middleware.send('POST', 'sandbox/rules', { name: request, delayMs: 300 })
  const cancelled = new AbortController()
  const late = signIn({ number: '0790000002', signal: cancelled.signal })
  await vi.waitFor(async () =>
    expect(await middleware.send('GET', `sandbox/requests?name=${request}`)).toHaveLength(2),
  )
  cancelled.abort()
  await late
  expect(await isLinked()).toEqual([true, false])
  await signIn({ number: '0790000002' })
  await vi.waitFor(async () => expect(await isLinked()).toEqual([false, true]))
})
