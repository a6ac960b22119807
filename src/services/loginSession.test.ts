import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { demo, openTestClient } from '../../sandbox/testClient'
import { settings } from '../settings'
import { fetchUserBalance } from '../store/cardSlices'
import { store } from '../store/store'
import {
  getPrivateToken,
  getSecurePinCode,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
} from './core/deviceStorage'
import { logIn, resetLoginData } from './loginSession'
import { GetPublicToken } from './tokens'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

const navigation = { dispatch: vi.fn() }
const setMessage = vi.fn()
beforeEach(async () => {
  await middleware.reset()
  await resetLoginData(store.dispatch)
  await GetPublicToken()
  vi.clearAllMocks()
})

const user = () => store.getState().userSettings.UserSettings

/** Signs in as the screens do: with the credentials stored first. */
async function signIn({ number = demo.number, pin = demo.pin, isForced = false } = {}) {
  await setSecurePassword(demo.password)
  await setSecurePinCode(pin)
  await setSecureLastOTP(await middleware.proveNumber(number))
  await setSecureWalletID(number)
  return logIn(store.dispatch, navigation, undefined, user(), setMessage, '', false, isForced)
}
const places = () => navigation.dispatch.mock.calls.map(([action]) => action.payload.name)

test.each([
  ['01', 'HomeScreen'],
  ['09', 'BlockWallet'],
  ['10', 'SuspendedWallet'],
  ['11', 'FreezedWallet'],
  ['12', 'WallerUnderReview'],
  ['23', 'RejectedConfirmLivenessCheck'],
])('wallet %s is led to %s', async (digits, place) => {
  const number = `07900000${digits}`
  const isIn = !place.endsWith('Wallet') && place !== 'WallerUnderReview'
  expect(await signIn({ number })).toMatchObject({ success: isIn })
  expect(places()).toEqual([place])
  expect(user()).toEqual(isIn ? expect.objectContaining({ walletId: number }) : {})
})

test('a wrong PIN lets nobody in, whoever was signed in before', async () => {
  await signIn()
  expect(await signIn({ pin: '0000', isForced: true })).toEqual({ success: false })
  expect(places()).toEqual(['HomeScreen'])
  expect(setMessage).toHaveBeenCalledWith(expect.objectContaining({ messageHeader: 'Wrong code' }))
})

test('a signed-in holder whose wallet was frozen since is led out', async () => {
  await signIn()
  await middleware.send('PATCH', 'sandbox/state', {
    wallets: { [demo.number]: { status: 'frozen' } },
  })
  const isRenew = true
  await logIn(store.dispatch, navigation, undefined, user(), setMessage, '', false, false, isRenew)
  expect(places()).toEqual(['HomeScreen', 'FreezedWallet'])
})

test('the next holder finds nothing of the last, also when an answer comes late', async () => {
  await signIn()
  await store.dispatch(fetchUserBalance())
  expect(store.getState().userBalance.userBalance).toBe('1250.750')

  await middleware.send('POST', 'sandbox/rules', {
    name: 'ApplicationUser/RenewToken',
    delayMs: 200,
  })
  const late = logIn(store.dispatch, navigation, undefined, user(), setMessage)
  await vi.waitFor(async () =>
    expect(
      await middleware.send('GET', 'sandbox/requests?name=ApplicationUser/RenewToken'),
    ).toHaveLength(1),
  )
  await resetLoginData(store.dispatch)
  expect(await late).toEqual({ success: false })

  expect(user()).toEqual({})
  expect(store.getState().userBalance.userBalance).toBeNaN()
  expect([await getPrivateToken(), await getSecurePinCode()]).toEqual([null, null])
  expect(places()).toEqual(['HomeScreen'])
})

test('somebody else who signs in over a holder gets a session of their own', async () => {
  await signIn()
  await store.dispatch(fetchUserBalance())
  await signIn({ number: '0790000002' })
  expect(user()).toMatchObject({ walletId: '0790000002', fullName: 'Khaled Nasser' })
  expect(store.getState().userBalance.userBalance).toBeNaN()
})
