import { beforeEach, expect, test, vi } from 'vitest'
import { answerDirectly } from '../../sandbox/answerDirectly'
import { Sandbox } from '../../sandbox/sandbox'
import { seededRandom } from '../../sandbox/seededRandom'
import { issueToken } from '../../sandbox/tokens'
import { setPrivateToken } from '../services/core/deviceStorage'
import { storeCredentials } from '../session/credentials'
import { endedSessions } from '../session/logOut'
import { dataOf } from '../services/core/answer'
import { cardId } from '../store/cardId'
import { forgetHolder } from '../store/slices'
import { store } from '../store/store'
import { carryOut, type CarriedPayment } from './carryOut'
import type { Payment, PaymentType } from './descriptor'
import { amountsOf, type PaymentNotice } from './paymentState'
import { getBalanceAndHistory } from './balanceAndHistory'
import { samples } from './samples'
import { sentPayments } from './sentPayments'
import { isSamePayment } from './rulesFor'

const phone = vi.hoisted(() => ({ isFull: false }))
// Encryption would take most of the test's time.
vi.mock('../store/sealedStore', () => ({
  sealedStore() {
    let kept: string | null = null
    const set = async (text: string) => {
      if (phone.isFull) throw new Error('database or disk is full')
      kept = text
    }
    return { get: async () => kept, set }
  },
}))

const ME = '0790000001'
const PIN = '2580'
const sandbox = new Sandbox(() => {})
const me = () => sandbox.state.wallets[ME]!

const { seed, chance, pick } = seededRandom()

/** Without a message id the server can't detect a repeated request, so none is repeated. */
let isIdempotent = true
/** Requests that reach the server long after the client has given up on them. */
let lateRequests: (() => Promise<unknown>)[] = []
/** Simulates a reload of the page: the code that waits for an answer is gone. */
let reload = () => {}

const faults = [
  'lost',
  'unanswered',
  'refused',
  'expired',
  'broken',
  'empty',
  'reloaded',
  'gone',
] as const
const idempotentFaults = ['late', 'doubled'] as const
const readFaults = ['lost', 'refused', 'broken'] as const
let hasFaults = false
/** Fixed faults for the next requests, instead of random ones. */
let nextFaults: ('fine' | 'late' | (typeof faults)[number])[] = []

vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
  const deliver = () => answerDirectly(sandbox, address, init)
  const isQuote = /Calc|Valid|Stock|Inquiry/.test(String(init.body))
  const isRead = /Balance|History|CardsList/.test(String(init.body))
  const possible = [...faults, ...(isIdempotent && !isQuote ? idempotentFaults : [])]
  const isFaulty = hasFaults && address.endsWith('Private') && chance(0.5)
  const fault = nextFaults.shift() ?? (isFaulty ? pick(isRead ? readFaults : possible) : 'fine')

  if (fault === 'late') lateRequests.push(deliver)
  if (fault === 'late' || fault === 'lost') throw new TypeError('no connection')
  if (fault === 'expired') sandbox.state.tokens.endedBefore = Date.now() - 1
  if (fault === 'refused') {
    const data = JSON.stringify({ Response: 0, Msg: 'Not today', Data: null })
    return new Response(JSON.stringify({ succeeded: false, msg: '', data }))
  }
  if (fault !== 'reloaded') {
    const answer = await deliver()
    if (fault === 'doubled') return deliver()
    if (fault === 'unanswered') throw new TypeError('no connection')
    if (fault === 'broken') return new Response('<html>', { status: 502 })
    if (fault === 'empty') return new Response(pick(['', 'null']))
    if (fault !== 'gone') return answer
  }
  reload()
  return new Promise(() => {})
})

/** The wallet's balance, and how many transactions and cash codes it has. */
const ledger = () => ({
  balance: me().balance,
  count: me().transactions.length + Object.keys(sandbox.state.cashCodes).length,
})

/** The same payment as its form would create it on another day and in another language. */
const reworded = (payment: Payment): Payment =>
  JSON.parse(JSON.stringify(payment), (name, value) =>
    /^(Txt|Description|(biller|category)Name|region|title|.*Text|.*Date)$/.test(name)
      ? `${value}…`
      : value,
  )

/** Whether an unanswered payment was made, as far as balance and history can be read. */
async function look(before: ReturnType<typeof ledger>) {
  const { balance, transactions } = dataOf(await getBalanceAndHistory())!
  if (balance !== undefined && balance !== before.balance) return true
  return transactions && transactions.length > before.count
}

/** Changes all prices that the client asks for. */
function changePrices() {
  const { tariff, lines } = sandbox.state
  for (const [code, price] of Object.entries(tariff))
    if (/^[23]/.test(code)) price.fee = pick([1000, 1100, 1250])
  lines.bundles.DATA10!.price = pick(['2.500', '3.000', '3.100'])
}

/**
 * Simulates a holder who pays in two pages, taps several times, mistypes the PIN, closes the client
 * before reading the outcome, and checks the balance when there was no answer.
 */
async function playHolder(payment: Payment) {
  const before = ledger()
  const open = () => carryOut(chance(0.5) ? payment : reworded(payment), () => {})
  let carried = open()
  let other = chance(0.3) ? open() : undefined
  let isClosed = false
  for (let turn = 0; ; turn++) {
    const isOver = turn > 12
    hasFaults = !isOver
    await new Promise<void>((resolve) => {
      const look = () => {
        const isBusy = [carried, other].some((page) => /ing$/.test(page?.state().phase ?? ''))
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
    if (chance(0.5)) await lateRequests.pop()?.()
    if (other && chance(0.3)) {
      ;[carried, other] = [other, carried]
      continue
    }
    const state = carried.state()
    const shown = amountsOf(state)?.total ?? 0
    // After many refusals the holder gives up, or goes on in the other page.
    if (state.phase === 'closed' || (state.phase === 'open' && isOver)) {
      if (!other) return { isPaid: false, shown }
      ;[carried, other] = [other, undefined]
      continue
    }
    isIdempotent = !!carried.rules.isIdempotent?.(payment)
    switch (state.phase) {
      case 'paid':
        isClosed = chance(0.2)
        if (isClosed) continue
        await carried.markRead()
        return { isPaid: true, shown }
      case 'unpriced':
        carried.send({ type: 'price', promoCode: state.promoCode })
        continue
      case 'unknown': {
        // While turns are left, an idempotent payment is retried. Then the holder checks the history.
        if (isIdempotent && !isOver) break
        for (const arrive of lateRequests.splice(0)) await arrive()
        const isPaid = isIdempotent ? ledger().count > before.count : await look(before)
        if (isPaid !== undefined) await carried.settle(isPaid)
        if (isPaid) return { isPaid, shown }
        continue
      }
      case 'open':
        if (chance(0.1)) changePrices()
        if (chance(0.1)) {
          carried.send({ type: 'price', promoCode: pick(['RUDAZA1', 'SAVE10', 'FREEFEE', '']) })
          continue
        }
        if (carried.rules.bounds?.(payment) && chance(0.3))
          carried.send({ type: 'typed', amount: pick(['5.001', '7.5', '10']) })
    }
    me().wrongPins = 0
    const pin = isOver ? PIN : pick([PIN, PIN, '', '1111'])
    for (let taps = 0; taps < 3; taps++) carried.send({ type: 'authorised', pin })
  }
}

/** Fills in the card's id, which only the client knows. */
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
  lateRequests = []
  sandbox.state.provenCodes[ME] = ['12345']
  const { password } = me()
  await storeCredentials({ walletID: ME, password, pinCode: PIN, lastOTP: '12345' })
  await setPrivateToken(issueToken('private', ME))
})

const types = (Object.keys(samples) as PaymentType[]).filter((type) => type !== 'ChargeCard')

test.each(types)('%s: the ledger matches what the holder saw, whatever fails', async (type) => {
  let paid = 0
  for (let round = 0; round < 100; round++) {
    seed(round + 1)
    const payment = aboutCard(samples[type](pick(['0.001', '1', '7.5', '49.999']), sandbox.state))
    const before = ledger()
    const { isPaid, shown } = await playHolder(payment)
    hasFaults = false
    for (const arrive of lateRequests.splice(0)) await arrive()
    const after = ledger()
    const isCode = type.startsWith('Cash')
    const count = after.count - before.count
    expect({
      round,
      // A second code for a cash deposit does no harm.
      count: type === 'Cash In' ? Math.min(count, 1) : count,
      spent: before.balance - after.balance,
    }).toEqual({ round, count: Number(isPaid), spent: isPaid && !isCode ? shown : 0 })
    paid += Number(isPaid)
  }
  expect(paid).toBeGreaterThan(50)
  expect(sandbox.log.list(null).flatMap(({ breach }) => breach ?? [])).toEqual([])
})

/** Opens a payment as a form does, and waits for its price. */
async function open(payment: Payment) {
  const carried = carryOut(payment, () => {})
  await idle(carried)
  return carried
}
const idle = (carried: CarriedPayment) =>
  vi.waitFor(() => expect(carried.state().phase).not.toMatch(/ing$/))
const pay = (carried: CarriedPayment, pin = PIN) => {
  carried.send({ type: 'authorised', pin })
  return idle(carried)
}

test('a retry that would cost more than the holder has agreed to is not sent', async () => {
  const carried = await open(samples['Digital Voucher']('', sandbox.state))
  nextFaults = ['fine', 'fine', 'lost']
  await pay(carried)
  for (const price of Object.values(sandbox.state.tariff)) price.fee += 300
  const { count } = ledger()
  await pay(carried)
  expect(carried.state().phase).toBe('unknown')
  expect(ledger().count).toBe(count)
  await carried.settle(true)
})

test('a payment that was made is made again only when the holder says so', async () => {
  const transfer = samples['Money Transfer']('5', sandbox.state)
  const { count } = ledger()
  await pay(await open(transfer))
  // The holder never read the outcome, so an equal transfer shows it before a new one is made.
  const next = await open(transfer)
  expect(next.state()).toMatchObject({ phase: 'paid', sentAt: expect.any(Number) })
  next.repeat()
  await idle(next)
  await pay(next)
  expect(ledger().count).toBe(count + 2)
  await next.markRead()
  expect((await open(transfer)).state().phase).toBe('open')
})

test('a cash code is valid from its first request, and asked for anew once it has expired', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const { count } = ledger()
  const carried = await open(samples['Cash Out']('20', sandbox.state))
  const firstAt = Date.now()
  nextFaults = ['fine', 'unanswered', 'unanswered']
  for (const [minutes, codes, sentAt] of [
    [0, 1, 0],
    [4, 1, 0],
    [6, 2, 6],
  ] as const) {
    vi.setSystemTime(firstAt + minutes * 60_000)
    await pay(carried)
    expect(ledger().count).toBe(count + codes)
    expect((carried.state().sentAt! - firstAt) / 60_000).toBeCloseTo(sentAt, 1)
  }
  expect(carried.state().phase).toBe('paid')
  await carried.markRead()
  vi.useRealTimers()
})

test('a part payment that was not made keeps its amount, and costs its fee too', async () => {
  const bill = samples.BillersPostPaid('', sandbox.state)
  bill.BillerPostPaid.feesAmnt = '0.250'
  const { balance } = ledger()
  const carried = await open(bill)
  carried.send({ type: 'typed', amount: '12.5' })
  nextFaults = ['fine', 'late']
  await pay(carried)
  await carried.settle(false)
  await idle(carried)
  expect(carried.state()).toMatchObject({ phase: 'open', typed: '12.5' })
  await pay(carried)
  // The first request arrives after all. It has the same message id, so it isn't paid too.
  await lateRequests.pop()!()
  expect(balance - ledger().balance).toBe(12_750)
  await carried.markRead()
})

test('what was not paid goes out as entered last, and under a new message id if it differs', async () => {
  const voucher = samples['Digital Voucher']('', sandbox.state)
  const DigitalVoucherData = { ...voucher.DigitalVoucherData, email: 'new@example.com' }
  nextFaults = ['fine', 'fine', 'fine', 'unanswered']
  await pay(await open(voucher))
  const carried = await open({ ...voucher, DigitalVoucherData })
  await carried.settle(false)
  await idle(carried)
  nextFaults = ['fine', 'fine', 'refused']
  await pay(carried)
  carried.send({ type: 'price', promoCode: 'RUDAZA1' })
  await idle(carried)
  await pay(carried)
  const sent = sandbox.log
    .list('VQ_MRPurchaseWithPromo')
    .map(({ params }) => params as Record<string, string>)
  expect(sent.map(({ Email, PromoCode }) => [Email, PromoCode])).toEqual([
    ['leila@example.com', ''],
    ['new@example.com', 'RUDAZA1'],
  ])
  expect(new Set(sent.map(({ MSGGUID }) => MSGGUID)).size).toBe(2)
  await carried.markRead()
})

test('a payment that another tab has settled and made anew is not tried again', async () => {
  const transfer = samples['Money Transfer']('5', sandbox.state)
  const { count } = ledger()
  const carried = await open(transfer)
  nextFaults = ['fine', 'lost']
  await pay(carried)
  const other = await open({ ...transfer, IsPromoCode: false })
  await other.settle(false)
  await idle(other)
  await pay(other)
  await other.markRead()
  await pay(carried)
  expect(carried.state().phase).toBe('paid')
  expect(ledger().count).toBe(count + 1)
})

test('a retry is not sent to somebody else who has the alias by now', async () => {
  const { wallets } = sandbox.state
  const transfer = samples['Money Transfer']('5', sandbox.state)
  transfer.MoneyTransferData.recipient = 'RAINBOWCO'
  const carried = await open(transfer)
  nextFaults = ['fine', 'lost']
  await pay(carried)
  wallets['0790000040']!.textAlias = ''
  wallets['0790000003']!.textAlias = 'RAINBOWCO'
  const { count } = ledger()
  await pay(carried)
  expect(carried.state().phase).toBe('unknown')
  expect(ledger().count).toBe(count)
  await carried.settle(true)
})

test('a refused retry leaves the outcome of the first try unknown, also after a restart', async () => {
  const bill = samples.BillersPostPaid('', sandbox.state)
  const carried = await open(bill)
  nextFaults = ['fine', 'unanswered']
  await pay(carried)
  await pay(carried, '1111')
  await carried.markRead()
  expect((await open(bill)).state().phase).toBe('unknown')
})

test('a payment that a full phone can’t store is known until the client closes', async () => {
  phone.isFull = true
  const transfer = samples['Money Transfer']('5', sandbox.state)
  nextFaults = ['fine', 'fine', 'unanswered']
  await pay(await open(transfer))
  expect(sentPayments.areSaved()).toBe(false)
  const again = await open(transfer)
  expect(again.state().phase).toBe('unknown')
  phone.isFull = false
  await again.settle(true)
  expect(sentPayments.areSaved()).toBe(true)
})

test('the next holder doesn’t pay what the last one has authorised', async () => {
  const carried = await open(samples.IBAN('5', sandbox.state))
  const { count } = ledger()
  carried.send({ type: 'authorised', pin: '' })
  endedSessions.count++
  await idle(carried)
  expect(ledger().count).toBe(count)
})

test('a retry is charged as shown, whatever was priced in between', async () => {
  const gift = samples.Corporate('5', sandbox.state)
  const carried = await open(gift)
  carried.send({ type: 'price', promoCode: 'RUDAZA1' })
  await idle(carried)
  const { balance } = ledger()
  nextFaults = ['fine', 'lost']
  await pay(carried)
  await open({ ...gift, CorporateData: { ...gift.CorporateData, serviceName: 'another' } })
  await pay(carried)
  expect(carried.state().phase).toBe('paid')
  expect(balance - ledger().balance).toBe(4_000)
})

test('a price that has changed is told, and nothing is paid until the holder agrees', async () => {
  const notices: PaymentNotice[] = []
  const carried = carryOut(samples.Corporate('7', sandbox.state), (notice) => notices.push(notice))
  await idle(carried)
  for (const price of Object.values(sandbox.state.tariff)) price.fee += 300
  const { balance } = ledger()
  await pay(carried)
  expect(notices).toEqual([{ type: 'repriced', before: 7000 }])
  expect(ledger().balance).toBe(balance)
  await pay(carried)
  expect(balance - ledger().balance).toBe(7300)
})

test('a price that has fallen is paid without another question', async () => {
  const carried = await open(samples.IBAN('7', sandbox.state))
  const { balance } = ledger()
  sandbox.state.tariff[302].fee = 100
  await pay(carried)
  expect(balance - ledger().balance).toBe(7100)
  expect(amountsOf(carried.state())?.total).toBe(7100)
  await carried.markRead()
})

test('payments are equal despite other texts and codes, but not for another payee or amount', () => {
  const bill = samples.BillersPrePaid('5', sandbox.state)
  const again = { ...bill.BillerPrePaid, serviceName: 'كهرباء', validationCode: 'another' }
  expect(isSamePayment(bill, { ...bill, BillerPrePaid: again })).toBe(true)
  const bundle = samples.Offers079('', sandbox.state)
  const typed = { ...bundle.Offers079Data, RecipientNumber: '00962790000001', Amount: '3.100' }
  expect(isSamePayment(bundle, { ...bundle, Offers079Data: typed })).toBe(true)
  const [one, same] = ['Rainbowco', 'RAINBOW CO '].map((recipient) => {
    const transfer = samples['Money Transfer']('5', sandbox.state)
    return { ...transfer, MoneyTransferData: { ...transfer.MoneyTransferData, recipient } }
  })
  expect(isSamePayment(one!, same!)).toBe(true)
  const gift = samples.Corporate('5', sandbox.state)
  const late = { ...gift.CorporateData, destination: 'SAWTJOPX' }
  expect(isSamePayment(gift, { ...gift, CorporateData: late })).toBe(true)
  const other = { ...gift.CorporateData, serviceName: 'another' }
  expect(isSamePayment(gift, { ...gift, CorporateData: other })).toBe(false)
  const [five, seven] = ['5', '7'].map((amount) => samples.IBAN(amount, sandbox.state))
  expect(isSamePayment(five!, seven!)).toBe(false)
  // Stored by another release.
  expect(isSamePayment(five!, { paymentType: 'IBAN' } as Payment)).toBe(false)
})
