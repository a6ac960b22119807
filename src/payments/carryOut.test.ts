import { beforeEach, expect, test, vi } from 'vitest'
import { serveBridge } from '../../sandbox/bridge'
import { serveRest } from '../../sandbox/rest'
import { Sandbox } from '../../sandbox/sandbox'
import { issueToken } from '../../sandbox/tokens'
import {
  setPrivateToken,
  setSecurePinCode,
  setSecureWalletID,
} from '../services/core/deviceStorage'
import { settings } from '../settings'
import { carryOut } from './carryOut'
import type { Payment, PaymentType } from './descriptor'
import { amountsOf } from './nextStep'
import { samples } from './samples'
import { contentOf } from './underWay'

// Sealing takes longer than all the rest.
vi.mock('../store/sealedStore', () => ({
  sealedStore() {
    let kept: string | null = null
    return { get: async () => kept, set: async (text: string) => void (kept = text) }
  },
}))

const ME = '0790000001'
const PIN = '2580'
const sandbox = new Sandbox(() => {})
const me = () => sandbox.state.wallets[ME]!

let seed = 0
/** The same luck in every run. */
function random() {
  seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0
  return seed / 2 ** 32
}
const happens = (share: number) => random() < share
const oneOf = <Value>(values: readonly Value[]) => values[Math.floor(random() * values.length)]!

/** Whether a payment has a message id: one without can't be told from its double. */
let isSafeTwice = true
/** Requests that arrive long after the client has given them up. */
let strays: (() => Promise<unknown>)[] = []
/** The page is gone, and with it the code that waited for the answer. */
let reload = () => {}

const misfortunes = [
  'lost',
  'unanswered',
  'refused',
  'expired',
  'broken',
  'reloaded',
  'gone',
] as const
const onlyWithId = ['late', 'doubled'] as const
let isTroubled = false

vi.stubGlobal('fetch', async (address: string, { method = 'GET', headers, body }: RequestInit) => {
  const deliver = async () => {
    const path = address.slice(settings.API_URL.length)
    const { Authorization: authorization } = headers as Record<string, string>
    const incoming = {
      method,
      path,
      query: {},
      headers: { authorization },
      client: '',
      body: Buffer.from((body as string) ?? ''),
    }
    const answer = await (path === 'MWBridge/Private'
      ? serveBridge(sandbox, 'private', incoming)
      : serveRest(sandbox, incoming))
    return new Response(answer!.body as string, { status: answer!.status })
  }
  const isQuote = /Calc|Valid|Stock/.test(String(body))
  const luck =
    isTroubled && address.endsWith('Private') && happens(0.5)
      ? oneOf([...misfortunes, ...(isSafeTwice && !isQuote ? onlyWithId : [])])
      : 'fine'

  if (luck === 'late') strays.push(deliver)
  if (luck === 'late' || luck === 'lost') throw new TypeError('no connection')
  if (luck === 'expired') sandbox.state.tokens.endedBefore = Date.now() - 1
  if (luck === 'refused') {
    const data = JSON.stringify({ Response: 0, Msg: 'Not today', Data: null })
    return new Response(JSON.stringify({ succeeded: false, msg: '', data }))
  }
  if (luck !== 'reloaded') {
    const answer = await deliver()
    if (luck === 'doubled') return deliver()
    if (luck === 'unanswered') throw new TypeError('no connection')
    if (luck === 'broken') return new Response('<html>', { status: 502 })
    if (luck !== 'gone') return answer
  }
  reload()
  return new Promise(() => {})
})

/** Money and codes that this wallet has given out. */
const given = () => ({
  balance: me().balance,
  count: me().transactions.length + Object.keys(sandbox.state.cashCodes).length,
})

/** A holder who pays, taps too often, mistypes the PIN, and looks into the history when in doubt. */
async function live(payment: Payment) {
  const before = given()
  const open = () => carryOut(payment, () => {})
  let carried = open()
  let shown = 0
  for (let turn = 0; ; turn++) {
    const isOver = turn > 12
    isTroubled = !isOver
    const isReloaded = await new Promise<boolean>((resolve) => {
      const look = () => {
        if (!['pricing', 'paying'].includes(carried.state().step)) resolve(false)
      }
      reload = () => resolve(true)
      carried.onChange(look)
      look()
    })
    if (isReloaded) {
      carried = open()
      continue
    }
    if (happens(0.5)) await strays.pop()?.()
    const state = carried.state()
    isSafeTwice = !!carried.rules()?.isSafeTwice?.(payment)
    switch (state.step) {
      case 'closed':
        return { isPaid: false, shown }
      case 'paid':
        return { isPaid: true, shown }
      case 'unpriced':
        carried.send({ type: 'price', promoCode: state.promoCode })
        continue
      case 'unknown':
        // Refused again and again, it doesn't get clearer by trying.
        if (isSafeTwice && !isOver) break
        for (const arrive of strays.splice(0)) await arrive()
        await carried.settle(given().count > before.count)
        continue
      case 'open':
        // Refused so often that the holder gives up.
        if (isOver) return { isPaid: false, shown }
        if (happens(0.1)) {
          carried.send({ type: 'price', promoCode: oneOf(['RUDAZA1', 'SAVE10', 'FREEFEE', '']) })
          continue
        }
        if (carried.rules()!.bounds?.(payment) && happens(0.3))
          carried.send({ type: 'typed', amount: oneOf(['5.001', '7.5', '10']) })
        shown = amountsOf(carried.state())!.total
    }
    me().wrongPins = 0
    const pin = isOver ? PIN : oneOf([PIN, PIN, '', '1111'])
    for (let taps = 0; taps < 3; taps++) carried.send({ type: 'authorised', pin })
  }
}

beforeEach(async () => {
  sandbox.reset({ wallets: { [ME]: { balance: 9_000_000, limits: { level: '4' } } } })
  strays = []
  await setSecureWalletID(ME)
  await setSecurePinCode(PIN)
  await setPrivateToken(issueToken('private', ME))
})

const types = (Object.keys(samples) as PaymentType[]).filter((type) => type !== 'ChargeCard')

test.each(types)('%s: whatever happens, the ledger has what the holder was told', async (type) => {
  let paid = 0
  for (let round = 0; round < 100; round++) {
    seed = round + 1
    const payment = samples[type](oneOf(['0.001', '1', '7.5', '49.999']), sandbox.state)
    const before = given()
    const { isPaid, shown } = await live(payment)
    isTroubled = false
    for (const arrive of strays.splice(0)) await arrive()
    const after = given()
    const isCode = type.startsWith('Cash')
    const count = after.count - before.count
    expect({
      round,
      // A second code to bring cash with does no harm.
      count: type === 'Cash In' ? Math.min(count, 1) : count,
      spent: before.balance - after.balance,
    }).toEqual({ round, count: Number(isPaid), spent: isPaid && !isCode ? shown : 0 })
    paid += Number(isPaid)
  }
  expect(paid).toBeGreaterThan(50)
  expect(sandbox.log.list(null).flatMap(({ breach }) => breach ?? [])).toEqual([])
})

test('a payment is the same under other words and codes, and not for another payee', () => {
  const bill = samples.BillersPrePaid('5', sandbox.state)
  const again = { ...bill.BillerPrePaid, serviceName: 'كهرباء', validationCode: 'another' }
  expect(contentOf({ ...bill, BillerPrePaid: again })).toBe(contentOf(bill))
  const gift = samples.Corporate('5', sandbox.state)
  const other = { ...gift.CorporateData, serviceName: 'another' }
  expect(contentOf({ ...gift, CorporateData: other })).not.toBe(contentOf(gift))
})
