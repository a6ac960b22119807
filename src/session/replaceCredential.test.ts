import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { demo, openTestClient } from '../../sandbox/testClient'
import { loadAllTexts } from '../i18n'
import { navigationRef } from '../navigation/navigationRef'
import { getPrivateToken } from '../services/core/deviceStorage'
import { GetPublicToken } from '../services/core/tokens'
import { UpdatePinCode } from '../services/credentialServices'
import { settings } from '../settings'
import { noCredentials, storedCredentials } from './credentials'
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
const change = () =>
  replaceCredential({ pinCode: '1379' }, UpdatePinCode({ oldPin: demo.pin, newPin: '1379' }))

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
])('a change that got lost %s it was done is %s', async (drop, outcome, pinCode) => {
  const token = await getPrivateToken()
  await rule('ApplicationUser/UpdatePinCode', { drop })
  expect(await change()).toMatchObject({ outcome })
  expect((await storedCredentials()).pinCode).toBe(pinCode)
  expect((await getPrivateToken()) !== token).toBe(outcome === 'done')
})

test('an answer that comes after a sign-out leaves nothing on the phone', async () => {
  await rule('ApplicationUser/UpdatePinCode', { delayMs: 200 })
  const late = change()
  await resetLoginData()
  expect(await late).toMatchObject({ outcome: 'done' })
  expect([await getPrivateToken(), await storedCredentials()]).toEqual([null, noCredentials])
})
