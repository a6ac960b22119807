import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import type { Rule } from '../../sandbox/rules'
import { demo, openTestClient } from '../../sandbox/testClient'
import { app } from '../platform/app'
import { settings } from '../settings'
import { PrivateMWBridge, trimForm } from './bridge'
import { secureStorage, setPrivateToken, setSecureWalletID } from './core/deviceStorage'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

const restart = vi.spyOn(app, 'restart').mockReturnValue()

/** Signs somebody in on this phone. */
async function arrive(number = demo.number) {
  await setSecureWalletID(number)
  await setPrivateToken((await middleware.signIn({ ...demo, number })).data.token)
}
beforeEach(async () => {
  restart.mockClear()
  await middleware.reset()
  await arrive()
})

const supplied = { isUserToken: true, isLanguageID: true, isPassword: true }
const balance = () => PrivateMWBridge('POST', 'RudazaBalance', {}, supplied)
const plan = (name: string, rule: Partial<Rule>) =>
  middleware.send('POST', 'sandbox/rules', { name, ...rule })
const countOf = async (name: string) =>
  (await middleware.send('GET', `sandbox/requests?name=${name}`)).length

const expired = { succeeded: false, data: null, Response: -1, Msg: 'Expired User Token.' }

test('parameters become trimmed texts', () => {
  const form = { amount: 5, name: '  Leila ', isGift: true, note: null, members: [1, null, 2] }
  expect(trimForm(form)).toEqual({
    amount: '5',
    name: 'Leila',
    isGift: 'true',
    note: '',
    members: '1,,2',
  })
})

test('a town that no header can spell does not stop the calls', async () => {
  await secureStorage.save('address', 'Al Karāmah الكرامة')
  expect(await balance()).toMatchObject({ Response: 1 })
  const [request] = await middleware.send('GET', 'sandbox/requests?name=RudazaBalance')
  expect(request.headers.location).toBe('Al Karamah')
})

test('a refused renewal starts the client anew', async () => {
  await plan('RudazaBalance', { reply: expired })
  await plan('ApplicationUser/RenewToken', { reply: { succeeded: false, msg: 'Invalid token' } })
  expect(await balance()).toBeNull()
  expect(restart).toHaveBeenCalledOnce()
})

test('a call that is lost after the renewal fails to its caller alone', async () => {
  await plan('RudazaBalance', { reply: expired })
  await plan('RudazaBalance', { drop: 'after' })
  await expect(balance()).rejects.toThrow('no answer')
  expect(restart).not.toHaveBeenCalled()
})

test('a call of the last holder is not repeated for the next', async () => {
  await plan('RudazaBalance', { reply: expired, delayMs: 300 })
  const late = balance()
  await vi.waitFor(async () => expect(await countOf('RudazaBalance')).toBe(1))
  await arrive('0790000002')
  expect(await late).toBeNull()
  expect(await countOf('RudazaBalance')).toBe(1)
  expect(restart).not.toHaveBeenCalled()
})
