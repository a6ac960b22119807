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
import { dataOf } from '../services/core/answer'
import { cardId } from '../store/cardId'
import { forgetHolder } from '../store/slices'
import { store } from '../store/store'
import { carryOut, type CarriedPayment } from './carryOut'
import type { Payment, PaymentType } from './descriptor'
import { amountsOf } from './nextStep'
import { lookBack } from './lookBack'
import { isSame } from './rules'
import { samples } from './samples'
import { loadRules } from './table'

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
const ofReads = ['lost', 'refused', 'broken'] as const
let isTroubled = false
/** What happens to the next requests in any case. */
let fate: ('fine' | (typeof misfortunes)[number])[] = []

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
  const isRead = /Balance|History|CardsList/.test(String(body))
  const possible = [...misfortunes, ...(isSafeTwice && !isQuote ? onlyWithId : [])]
  const isUnlucky = isTroubled && address.endsWith('Private') && happens(0.5)
  const luck = fate.shift() ?? (isUnlucky ? oneOf(isRead ? ofReads : possible) : 'fine')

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

/** The same payment as its form hands it over another day and in another language. */
const retold = (payment: Payment): Payment =>
  JSON.parse(JSON.stringify(payment), (name, value) =>
    /^(Txt|Description|(biller|category)Name|region|title|.*Text|.*Date)$/.test(name)
      ? `${value}…`
      : value,
  )

/** Whether a payment without an answer was made, by all that can be read just now. */
async function look(before: ReturnType<typeof given>) {
  const { balance, movements } = dataOf(await lookBack())!
  if (balance !== undefined && balance !== before.balance) return true
  return movements && movements.length > before.count
}

/**
 * A holder who pays in two pages, taps too often, mistypes the PIN, closes the client before reading
 * its answer, and looks at the balance when in doubt.
 */
async function live(payment: Payment) {
  const before = given()
  const open = () => carryOut(happens(0.5) ? payment : retold(payment), () => {})
  let carried = open()
  let other = happens(0.3) ? open() : undefined
  let isClosed = false
  for (let turn = 0; ; turn++) {
    const isOver = turn > 12
    isTroubled = !isOver
    await new Promise<void>((resolve) => {
      const look = () => {
        const isBusy = [carried, other].some((page) => /ing$/.test(page?.state().step ?? ''))
        if (isClosed || !isBusy) resolve()
      }
      reload = () => {
        isClosed = true
        resolve()
      }
      carried.onChange(look)
      other?.onChange(look)
      look()
    })
    if (isClosed) {
      isClosed = false
      carried = open()
      other = undefined
      continue
    }
    if (happens(0.5)) await strays.pop()?.()
    if (other && happens(0.3)) {
      ;[carried, other] = [other, carried]
      continue
    }
    const state = carried.state()
    const shown = amountsOf(state)?.total ?? 0
    // Refused so often that the holder gives up, or looks at the page that is left.
    if (state.step === 'closed' || (state.step === 'open' && isOver)) {
      if (!other) return { isPaid: false, shown }
      ;[carried, other] = [other, undefined]
      continue
    }
    isSafeTwice = !!carried.rules()?.isSafeTwice?.(payment)
    switch (state.step) {
      case 'paid':
        isClosed = happens(0.2)
        if (isClosed) continue
        await carried.forget()
        return { isPaid: true, shown }
      case 'unpriced':
        carried.send({ type: 'price', promoCode: state.promoCode })
        continue
      case 'unknown': {
        // Refused again and again, it doesn't get clearer by trying.
        if (isSafeTwice && !isOver) break
        for (const arrive of strays.splice(0)) await arrive()
        const isPaid = isSafeTwice ? given().count > before.count : await look(before)
        if (isPaid !== undefined) await carried.settle(isPaid)
        if (isPaid) return { isPaid, shown }
        continue
      }
      case 'open':
        if (happens(0.1)) {
          carried.send({ type: 'price', promoCode: oneOf(['RUDAZA1', 'SAVE10', 'FREEFEE', '']) })
          continue
        }
        if (carried.rules()!.bounds?.(payment) && happens(0.3))
          carried.send({ type: 'typed', amount: oneOf(['5.001', '7.5', '10']) })
    }
    me().wrongPins = 0
    const pin = isOver ? PIN : oneOf([PIN, PIN, '', '1111'])
    for (let taps = 0; taps < 3; taps++) carried.send({ type: 'authorised', pin })
  }
}

/** Payments name a card by an id that only the client knows. */
function aboutCard(payment: Payment) {
  const card = cardId(me().cards[0]!)
  if (payment.paymentType === 'CreditCard') payment.CreditCardData.card = card
  if (payment.paymentType === 'PrepaidCard')
    Object.assign(payment.PrepaidCardData.PrepaidData, { requestType: '3', card })
  return payment
}

beforeEach(async () => {
  const { creditCards } = sandbox.state.wallets['0790000002']!
  const wallet = { balance: 9_000_000, limits: { level: '4' }, creditCards, cards: creditCards }
  sandbox.reset({ wallets: { [ME]: wallet } })
  store.dispatch(forgetHolder())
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
    const payment = aboutCard(samples[type](oneOf(['0.001', '1', '7.5', '49.999']), sandbox.state))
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

/** Opens it as a form does, once the price is there. */
async function open(payment: Payment) {
  const carried = carryOut(payment, () => {})
  await idle(carried)
  return carried
}
const idle = (carried: CarriedPayment) =>
  vi.waitFor(() => expect(carried.state().step).not.toMatch(/ing$/))
const pay = (carried: CarriedPayment, pin = PIN) => {
  carried.send({ type: 'authorised', pin })
  return idle(carried)
}

test('one that was paid is paid once more only when the holder says so', async () => {
  const transfer = samples['Money Transfer']('5', sandbox.state)
  const { count } = given()
  await pay(await open(transfer))
  // The client was closed on its outcome. It must not stand for the next transfer.
  const next = await open(transfer)
  expect(next.state()).toMatchObject({ step: 'paid', sentAt: expect.any(Number) })
  next.repeat()
  await idle(next)
  await pay(next)
  expect(given().count).toBe(count + 2)
  await next.forget()
  expect((await open(transfer)).state().step).toBe('open')
})

test('a part of a bill that was not paid stays a part', async () => {
  const carried = await open(samples.BillersPostPaid('', sandbox.state))
  carried.send({ type: 'typed', amount: '12.5' })
  fate = ['lost']
  await pay(carried)
  await carried.settle(false)
  await idle(carried)
  expect(carried.state()).toMatchObject({ step: 'open', typed: '12.5' })
})

test('a second try that is refused leaves the first one in doubt, also after a restart', async () => {
  const bill = samples.BillersPostPaid('', sandbox.state)
  const carried = await open(bill)
  fate = ['unanswered']
  await pay(carried)
  await pay(carried, '1111')
  await carried.forget()
  expect((await open(bill)).state().step).toBe('unknown')
})

test('a second try is charged as shown, whatever was priced in between', async () => {
  const gift = samples.Corporate('5', sandbox.state)
  const carried = await open(gift)
  carried.send({ type: 'price', promoCode: 'RUDAZA1' })
  await idle(carried)
  const { balance } = given()
  fate = ['fine', 'lost']
  await pay(carried)
  await open({ ...gift, CorporateData: { ...gift.CorporateData, serviceName: 'another' } })
  await pay(carried)
  expect(carried.state().step).toBe('paid')
  expect(balance - given().balance).toBe(4_000)
})

test('a payment is the same under other words and codes, and not for another payee', async () => {
  const isSameAs = async (one: Payment, other: Payment) => isSame(await loadRules(one), one, other)
  const bill = samples.BillersPrePaid('5', sandbox.state)
  const again = { ...bill.BillerPrePaid, serviceName: 'كهرباء', validationCode: 'another' }
  expect(await isSameAs(bill, { ...bill, BillerPrePaid: again })).toBe(true)
  const gift = samples.Corporate('5', sandbox.state)
  const other = { ...gift.CorporateData, serviceName: 'another' }
  expect(await isSameAs(gift, { ...gift, CorporateData: other })).toBe(false)
})
