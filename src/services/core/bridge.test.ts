import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import type { Rule } from '../../../sandbox/rules'
import { demo, openTestClient } from '../../../sandbox/testClient'
import { app } from '../../platform/app'
import { settings } from '../../settings'
import { PrivateMWBridge, trimForm } from './bridge'
import { privateService, publicService } from './defineService'
import { secureStorage, setPrivateToken, setSecureWalletID } from './deviceStorage'
import { setShownWalletSource } from './shownWalletID'
import { nonEmptyText, flag, or, record, rows, text } from './read'

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

const restart = vi.spyOn(app, 'restart').mockReturnValue()

/** Signs a holder in on this phone. */
async function signInHere(number = demo.number) {
  await setSecureWalletID(number)
  await setPrivateToken((await middleware.signIn({ ...demo, number })).data.token)
}
beforeEach(async () => {
  restart.mockClear()
  setShownWalletSource(() => undefined)
  await middleware.reset()
  await signInHere()
})

const balance = privateService('RudazaBalance', 'TLP')
const setRule = (name: string, rule: Partial<Rule>) =>
  middleware.send('POST', 'sandbox/rules', { name, ...rule })
const countOf = async (name: string) =>
  (await middleware.send('GET', `sandbox/requests?name=${name}`)).length
const requestArrived = (name: string) =>
  vi.waitFor(async () => expect(await countOf(name)).toBe(1), { timeout: 20_000 })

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

const cardRows = rows(record({ CardNumber: nonEmptyText, Status: or(text, '') }))
const cards = privateService('RudazaCardsList', 'TLP', ['Status'], cardRows)
test.each([
  [
    { Response: 1, Msg: 'OK', Data: null },
    { outcome: 'done', code: 1, message: 'OK', data: [] },
  ],
  [
    { Response: 2, Data: [{ CardNumber: 5 }, null, { CardNumber: null }, { Status: 'Active' }] },
    { outcome: 'done', code: 2, message: '', data: [{ CardNumber: '5', Status: '' }] },
  ],
  [{ Response: 1, Data: {} }, { outcome: 'unknown' }],
  [{ Response: '1', Data: [] }, { outcome: 'unknown' }],
  [
    { Response: -2, Msg: { odd: 1 } },
    { outcome: 'refused', code: -2, message: '' },
  ],
  [
    { Response: 0, Msg: { message: 'Wrong PIN' } },
    { outcome: 'refused', code: 0, message: 'Wrong PIN' },
  ],
])('%j is read as %j', async (reply, answer) => {
  await setRule('RudazaCardsList', { reply })
  expect(await cards({ Status: '0' })).toEqual(answer)
})

const row = { CardNumber: '5', Status: '' }
test.each([
  ['one', { Response: 1, Data: [row] }, { outcome: 'done', code: 1, data: [row] }],
  ['one', { Response: 2, Msg: 'Out of stock', Data: [row] }, { outcome: 'refused', code: 2 }],
  ['data', { Response: -3, Data: [row] }, { outcome: 'done', data: [row] }],
  ['data', { Data: [row] }, { outcome: 'done', data: [row] }],
  ['data', { Response: 1, Data: [] }, { outcome: 'done', data: [] }],
  ['data', { Response: 0, Msg: 'Busy', Data: [] }, { outcome: 'refused', message: 'Busy' }],
  ['data', { Response: 0, Data: 'Busy' }, { outcome: 'refused', code: 0 }],
  ['list', { Response: 0, Data: [] }, { outcome: 'done', data: [] }],
  ['list', { Response: 0, Msg: 'Busy', Data: null }, { outcome: 'refused', message: 'Busy' }],
  ['data', { Data: [] }, { outcome: 'unknown' }],
] as const)('a service with the success "%s" reads %j as %j', async (success, reply, answer) => {
  await setRule('RudazaCardsList', { reply })
  const judged = privateService('RudazaCardsList', 'TLP', ['Status'], cardRows, { success })
  expect(await judged({ Status: '0' })).toMatchObject(answer)
})

const isRegistered = publicService('VQ_IsCustomerRegistered', [], record({ known: flag }), {
  isFlat: true,
})
const isRegisteredOrEmpty = publicService(
  'VQ_IsCustomerRegistered',
  [],
  record({ known: or(flag, false) }),
  { isFlat: true, mayBeEmpty: true },
)
const refusedByMiddleware = { succeeded: false, msg: 'Not now', data: null }
test.each([
  [
    { Response: 0, Msg: 'Found', known: true },
    { outcome: 'done', code: 0, message: 'Found', data: { known: true } },
  ],
  [
    { Response: 0, Msg: 'Busy' },
    { outcome: 'refused', code: 0, message: 'Busy' },
  ],
  [{ Response: 1, Msg: 'OK' }, { outcome: 'unknown' }],
  [refusedByMiddleware, { outcome: 'refused', code: NaN, message: 'Not now' }],
  [{ ...refusedByMiddleware, msg: '' }, { outcome: 'unknown' }],
])('a reply with its members beside the code: %j is read as %j', async (reply, answer) => {
  await setRule('VQ_IsCustomerRegistered', { reply })
  expect(await isRegistered({})).toEqual(answer)
})

test.each([
  [null, { outcome: 'done', data: { known: false } }],
  [
    { succeeded: true, msg: '', data: null },
    { outcome: 'done', data: { known: false } },
  ],
  [{ ...refusedByMiddleware, msg: '' }, { outcome: 'unknown' }],
])('the empty reply %j is an answer only where it may be', async (reply, answer) => {
  await setRule('VQ_IsCustomerRegistered', { reply, times: 2 })
  expect(await isRegisteredOrEmpty({})).toMatchObject(answer)
  expect(await isRegistered({})).toEqual({ outcome: 'unknown' })
})

test('a private call that the middleware itself refuses has an unknown outcome', async () => {
  await setRule('RudazaCardsList', { reply: refusedByMiddleware })
  expect(await cards({ Status: '0' })).toEqual({ outcome: 'unknown' })
})

test('a town with letters that no header can carry is sent in Latin letters', async () => {
  await secureStorage.save('address', 'Al Karāmah الكرامة')
  expect(await balance()).toMatchObject({ outcome: 'done' })
  const [request] = await middleware.send('GET', 'sandbox/requests?name=RudazaBalance')
  expect(request.headers.location).toBe('Al Karamah')
})

test.each([
  ['refused', { reply: { succeeded: false, msg: 'Invalid token' } }, 'Invalid token'],
  ['answered with 401', { http: 401 }, ''],
])('a renewal that is %s restarts the client after the other calls', async (_, rule, message) => {
  await setRule('RudazaCardsList', { delayMs: 1500 })
  const late = cards({ Status: '0' })
  await requestArrived('RudazaCardsList')
  await setRule('RudazaBalance', { reply: expired })
  await setRule('ApplicationUser/RenewToken', rule)
  expect(await balance()).toMatchObject({ outcome: 'refused', message })
  expect(restart).not.toHaveBeenCalled()
  expect(await late).toMatchObject({ outcome: 'done' })
  expect(restart).toHaveBeenCalledOnce()
})

test.each(['ApplicationUser/RenewToken', 'RudazaBalance'])(
  'without a response to %s only its caller fails',
  async (lost) => {
    await setRule('RudazaBalance', { reply: expired })
    await setRule(lost, { drop: 'after' })
    expect(await balance()).toEqual({ outcome: 'unknown' })
    expect(restart).not.toHaveBeenCalled()
  },
)

test('a call of the previous holder is not repeated for the next one', async () => {
  await setRule('RudazaBalance', { reply: expired, delayMs: 1000 })
  const late = balance()
  await requestArrived('RudazaBalance')
  await signInHere('0790000002')
  expect(await late).toMatchObject({ outcome: 'refused' })
  expect(await countOf('RudazaBalance')).toBe(1)
  expect(restart).not.toHaveBeenCalled()
})

test('a page that shows one holder sends no request for another', async () => {
  setShownWalletSource(() => '0790000020')
  expect(await PrivateMWBridge('POST', 'RudazaBalance', {}, { isUserToken: true })).toMatchObject({
    outcome: 'refused',
  })
  expect(await countOf('RudazaBalance')).toBe(0)
})
