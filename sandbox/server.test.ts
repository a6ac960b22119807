import { mkdtempSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest'
import { pause } from '../src/utils/pause'
import { refuse } from './define'
import { book, refund, withRollback } from './ledger'
import { Sandbox } from './sandbox'
import { demo, openTestClient } from './testClient'

const clientDir = mkdtempSync(path.join(tmpdir(), 'client-'))
writeFileSync(path.join(clientDir, 'index.html'), 'the client')
writeFileSync(`${clientDir}-secret.txt`, 'not for everybody')

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient(clientDir)
})
afterAll(() => client.close())
beforeEach(() => client.reset())

/** `fetch` would normalise the path and refuse some of the headers. */
const get = (address: string, headers = {}) =>
  new Promise<{ status?: number; text: string }>((resolve, reject) => {
    const { port } = new URL(client.url)
    request({ host: '127.0.0.1', port, path: address, headers }, async (answer) => {
      let text = ''
      for await (const chunk of answer) text += chunk
      resolve({ status: answer.statusCode, text })
    })
      .on('error', reject)
      .end()
  })

describe('a payment', () => {
  const friend = '0790000002'
  const transfer = (params: Record<string, string> = {}) => {
    const rcvParticipantID = 'ZAVADIV0'
    const payment = { BParty: friend, Amount: '20', rcvParticipantID, ...params }
    return client.private('RudazaGenericTransfer', payment)
  }
  const balances = async () => {
    const { wallets } = await client.state()
    return [wallets[demo.number]?.balance, wallets[friend]?.balance]
  }
  beforeEach(() => client.signIn())

  test.each([
    ['the right PIN', { Amount: '20.5', Password: demo.pin }, 20_500],
    ['the kept PIN', { Amount: '0.1' }, 100],
    ['a wrong PIN', { Password: '0000' }, 0],
    ['more than the balance', { Amount: '1250.751' }, 0],
    ['more than the limit', { Amount: '2000.001' }, 0],
    ['a negative amount', { Amount: '-5' }, 0],
    ['a fraction of a fils', { Amount: '0.0005' }, 0],
    ['the own wallet as receiver', { BParty: demo.number }, 0],
    ['a receiver who may not have it', { BParty: '0790000011' }, 0],
  ])('with %s', async (_, params, moved) => {
    const { Response } = await transfer(params)
    expect(Response).toBe(moved ? 1 : 0)
    expect(await balances()).toEqual([1_250_750 - moved, 150_000 + moved])
  })

  test('whose answer was lost is done once, however often it is sent', async () => {
    await client.send('POST', 'sandbox/rules', { name: 'RudazaGenericTransfer', drop: 'after' })
    await expect(transfer({ MSGGUID: 'one' })).rejects.toThrow()
    const again = await transfer({ MSGGUID: 'one' })
    expect(again.Response).toBe(1)
    expect(await transfer({ MSGGUID: 'one' })).toEqual(again)
    expect(await balances()).toEqual([1_230_750, 170_000])
    const other = await transfer({ MSGGUID: 'one', Amount: '5' })
    expect(other).toMatchObject({ Response: 0, Msg: expect.stringContaining('one') })
    await transfer({ MSGGUID: 'two' })
    expect(await balances()).toEqual([1_210_750, 190_000])
  })

  test('that was refused may be tried again under its id', async () => {
    expect((await transfer({ MSGGUID: 'one', Password: '0000' })).Response).toBe(0)
    expect((await transfer({ MSGGUID: 'one', Password: demo.pin })).Response).toBe(1)
  })

  test('costs what was quoted, promo code included', async () => {
    const rcvParticipantID = 'ZAVADIV0'
    const quote = { Amount: '20', BParty: friend, PromoCode: 'SAVE10', TransID: '205' }
    const { Data } = await client.private('CalcTransFeesWithPromo', { ...quote, rcvParticipantID })
    expect(Data).toMatchObject({ Amount: 20, DiscountValue: '2.000', FinalAmount: '18.000' })
    await transfer()
    await transfer()
    expect(await balances()).toEqual([1_212_750, 190_000])
    const { transactions } = (await client.state()).wallets[demo.number]!
    expect(transactions[0]).toMatchObject({ category: 'transfer', balanceAfter: 1_212_750 })
  })
})

test('the bookings of a service are undone when it fails', () => {
  const { state } = new Sandbox(() => {})
  const wallet = state.wallets[demo.number]!
  const before = structuredClone(wallet)
  const fail = () => {
    book(state, wallet, { kind: 'Cash In', amount: 5_000 })
    refund(
      state,
      wallet,
      wallet.transactions.find(({ amount }) => amount < 0)!,
    )
    refuse('No')
  }
  expect(() => withRollback(fail)).toThrow('No')
  expect(wallet).toEqual(before)
})

test('the body says that a token has expired, and a renewed one is accepted', async () => {
  await client.signIn()
  await client.send('PATCH', 'sandbox/state', { tokens: { endedBefore: Date.now() } })
  const { Response, Msg } = await client.private('RudazaBalance')
  expect([Response, Msg]).toEqual([-1, expect.stringContaining('Expired User Token')])
  await pause(2)
  await client.renew()
  expect((await client.private('RudazaBalance')).Response).toBe(1)
})

test.each([
  ['an unknown service', 'VQ_Nothing', {}, {}],
  ['a member too many', 'RudazaBalance', { PIN: '2580' }, {}],
  ['a member too few', 'VQ_CC_CardsList', { Status: undefined }, {}],
  ['a wrong flag', 'RudazaBalance', {}, { isLanguageID: false }],
  ['no credential at all', 'RudazaGenericTransfer', {}, { isPassword: false }],
  ['a wrong value', 'VQ_GetOperationPurposes', { TransID: '205=>TransferMoneyIndividual' }, {}],
])('a call with %s breaks the contract', async (_, name, params, extras) => {
  await client.signIn()
  const { Response, Msg } = await client.private(name, params as Record<string, string>, extras)
  expect([Response, Msg]).toEqual([0, expect.stringContaining(name)])
  const log = await client.send('GET', 'sandbox/requests')
  expect(log.at(-1).breach).toBeTruthy()
})

test('refusals are in the language of the phone', async () => {
  await client.signIn()
  const arabic = { 'x-locale': '2' }
  const { Msg } = await client.private('VQ_IR_GetDeliveryTemplate', {}, {}, arabic)
  expect(Msg).toMatch(/^\p{Script=Arabic}/u)
})

describe('the control endpoints', () => {
  const name = 'RudazaBalance'

  test('merge a partial state into the current one, and reset it', async () => {
    const changed = await client.send('PATCH', 'sandbox/state', {
      wallets: { '0790000004': { balance: 5, devices: [] } },
    })
    expect(changed.wallets['0790000004']).toMatchObject({ pin: '2580', balance: 5, devices: [] })
    const seeded = await client.send('POST', 'sandbox/reset', {
      wallets: { '0790000001': { pin: '1' } },
    })
    expect(seeded.wallets['0790000001'].pin).toBe('1')
    expect(seeded.wallets['0790000004'].devices).toHaveLength(1)
  })

  test('list the requests, decrypted, with their answers', async () => {
    const name = 'ApplicationUser/Login'
    await client.send('POST', 'sandbox/rules', { name: `/${name}`, reply: { msg: 'no' } })
    const sent = { walletID: demo.number, loginLogs: null }
    await client.post(name, sent)
    await client.public('isValidRudazaNumber', { MSISDN: demo.number })
    expect(await client.send('GET', `sandbox/requests?name=${name}`)).toMatchObject([
      {
        api: 'rest',
        name,
        method: 'POST',
        params: { ...sent, requestObj: sent },
        extras: null,
        loginLogs: null,
        query: {},
        headers: { authorization: expect.stringMatching(/^Bearer /) },
        unencrypted: [],
        breach: null,
        answer: { msg: 'no' },
      },
    ])
  })

  test('replace the answer for certain parameters, with or without running the service', async () => {
    await client.signIn()
    const pay = (BParty: string) =>
      client.private('RudazaGenericTransfer', { BParty, Amount: '1', rcvParticipantID: 'ZAVADIV0' })
    const balance = async () => (await client.state()).wallets[demo.number]?.balance
    const name = 'RudazaGenericTransfer'
    const params = { BParty: '0790000002' }
    await client.send('POST', 'sandbox/rules', { name, params, http: 500, isDone: true })
    expect((await pay('0790000003')).Response).toBe(1)
    expect((await pay('0790000002')).msg).toBe('HTTP 500')
    expect(await balance()).toBe(1_248_750)
    await client.send('POST', 'sandbox/rules', { name, startMs: 1000 })
    const late = pay('0790000002')
    await vi.waitFor(async () =>
      expect(await client.send('GET', `sandbox/requests?name=${name}`)).toHaveLength(3),
    )
    expect(await balance()).toBe(1_248_750)
    expect((await late).Response).toBe(1)
    expect(await balance()).toBe(1_247_750)
  })

  test('replace answers by a status, a lost connection and a permanent reply', async () => {
    await client.signIn()
    const rules = [
      { name, times: 0, reply: { Response: 0, Msg: 'Later' } },
      { name, http: 503 },
      { name, drop: 'before' },
    ]
    for (const rule of rules) await client.send('POST', 'sandbox/rules', rule)
    expect(await client.private(name)).toMatchObject({ succeeded: false, msg: 'HTTP 503' })
    await expect(client.private(name)).rejects.toThrow()
    for (let i = 0; i < 2; i++) expect((await client.private(name)).Msg).toBe('Later')
  })

  test.each([
    [{}],
    [{ name: 'X' }],
    [{ name, params: { Amount: '1' } }],
    [{ name, times: -1 }],
    [{ name, delayMs: 'long' }],
    [{ name, retry: 1 }],
  ])('refuse the rule %o', async (rule) => {
    expect(await client.send('POST', 'sandbox/rules', rule)).toMatchObject({ succeeded: false })
  })

  test.each([{ wallet: {} }, { wallets: { '0790000001': { balanse: 5 } } }])(
    'refuse the state %o',
    async (state) => {
      expect(await client.send('PATCH', 'sandbox/state', state)).toMatchObject({ succeeded: false })
    },
  )

  test.each([
    [{ origin: 'https://elsewhere.example' }],
    [{ 'sec-fetch-site': 'cross-site' }],
    [{ host: 'rebound.example' }],
  ])('refuse requests of other sites with %o', async (headers) => {
    expect((await get('/sandbox/state', headers)).status).toBe(403)
  })
})

test.each([
  [{ searchValue: 'ios' }, ['2.0', '1.9', '2.1']],
  [{ searchValue: 'ios', sortingField: 'VersionNumber' }, ['1.9', '2.0', '2.1']],
  [{ searchValue: 'ios', sortDirection: 'descend' }, ['2.1', '1.9', '2.0']],
  [{ PageSize: '3', PageNumber: '1' }, ['2.1']],
])('searches, sorts and pages a list by %o', async (query, versions) => {
  const version = (os: string, versionNumber: string) => ({ os, versionNumber })
  const appVersions = [
    version('ios', '2.0'),
    version('android', '3.0'),
    version('ios', '1.9'),
    version('ios', '2.1'),
  ]
  await client.send('PATCH', 'sandbox/state', { appVersions })
  const { data } = await client.get('AppVersions/Get', query)
  expect(data.items.map((row: { versionNumber: string }) => row.versionNumber)).toEqual(versions)
})

test('only files of the client are served', async () => {
  const secret = `${path.basename(clientDir)}-secret.txt`
  expect((await get('/')).text).toBe('the client')
  for (const way of [`/../${secret}`, `/..%2f${secret}`, `/%2e%2e/${secret}`])
    expect((await get(way)).text).not.toContain('not for everybody')
})

test('an uploaded file can be loaded from the URL in the answer', async () => {
  const form = new FormData()
  form.append('files', new Blob(['selfie'], { type: 'image/jpeg' }), '__selfieImage.jpg')
  const query = 'subFolder=Registrations&WalletID=0790000001&IsConvert=false'
  const address = `${client.url}/api/UploadFiles/UploadMultiFiles/?${query}`
  const { data } = await (await fetch(address, { method: 'POST', body: form })).json()
  expect(data[0].uploadURL).toContain('__selfieImage.jpg')
  expect((await get(`/${data[0].uploadURL}`)).text).toBe('selfie')
})
