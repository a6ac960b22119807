import { beforeEach, expect, test, vi } from 'vitest'
import { samples } from '../../payments/samples'
import { sentPayments } from '../../payments/sentPayments'
import { done, refused, unknown, type Answer } from '../../services/core/answer'
import { setSecureWalletID } from '../../services/core/deviceStorage'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { endedSessions } from '../../session/logOut'
import { bulkPayment, mayBePaid, isUnanswered, isPaid, isPayable } from './bulkPayment'

type Order = { BillingNo: string; MSGGUID: string }

const server = vi.hoisted(() => ({
  sent: [] as string[],
  ids: new Map<string, Set<string>>(),
  inquiry: {} as Record<string, Answer>,
  payment: {} as Record<string, Answer | Promise<never>>,
  /** What is due when a bill is paid, if that has changed since the inquiry. */
  due: {} as Record<string, string>,
  /** What the server says when it is asked about the PIN. */
  signInAgain: (): Answer => ({ outcome: 'unknown' }),
}))
vi.mock('../../session/holderPin', () => ({
  signInAgain: async () => server.signInAgain(),
  checkPinAfter: async (reason: string) =>
    reason.includes('PIN') ? server.signInAgain() : done(undefined),
}))
vi.mock('../../services/payments/bills', () => ({
  PayPostPaidBiller: async ({ BillingNo, MSGGUID }: Order) => {
    server.sent.push(BillingNo)
    server.ids.set(BillingNo, (server.ids.get(BillingNo) ?? new Set()).add(MSGGUID))
    return server.payment[BillingNo] ?? done(0)
  },
}))
vi.mock('../../services/bills', () => ({
  BillersInquiry: async ({ BillingNo }: Order) =>
    done({
      dueAmnt:
        server.due[BillingNo] ?? samples.BillersPostPaid('', {} as never).BillerPostPaid.dueAmnt,
    }),
}))
vi.mock('./savedBills', () => ({
  billKey: ({ billerNumber }: FavoriteRecord) => billerNumber,
  inquireSavedBill: async ({ billerNumber: billingNo }: FavoriteRecord) => {
    const payment = samples.BillersPostPaid('1', {} as never)
    const BillerPostPaid = { ...payment.BillerPostPaid, billingNo }
    return server.inquiry[billingNo] ?? done({ ...payment, BillerPostPaid })
  },
}))
vi.mock('../../store/sealedStore', () => ({
  sealedStore() {
    let kept: string | null = null
    return { get: async () => kept, set: async (text: string) => void (kept = text) }
  },
}))

/** Starts a bulk payment of these bills and waits for their amounts. */
async function open(numbers: string[]) {
  const bulk = bulkPayment(numbers.map((billerNumber) => ({ billerNumber }) as FavoriteRecord))
  await bulk.askAll()
  const names = (is: (row: ReturnType<typeof bulk.rows>[0]) => boolean) =>
    bulk.rows().flatMap((row) => (is(row) ? row.key : []))
  return { ...bulk, names }
}

beforeEach(async () => {
  await setSecureWalletID('me')
  for (const { messageId } of await sentPayments.unread()) await sentPayments.markRead(messageId)
  const signInAgain = () => done(undefined)
  const none = { sent: [], ids: new Map(), inquiry: {}, payment: {}, due: {} }
  Object.assign(server, none, { signInAgain })
})

test('each bill has its own outcome, and one without an amount says why', async () => {
  server.inquiry = { busy: refused('Service is busy'), lost: unknown }
  server.payment = { b: done(0, 'Closed', 2), c: unknown }
  const page = await open(['a', 'a', 'b', 'c', 'busy', 'lost'])
  expect(page.names(isPayable)).toEqual(['a', 'b', 'c'])
  await page.pay(['a', 'b', 'c', 'busy', 'lost'], '2580')
  expect(server.sent).toEqual(['a', 'b', 'c'])
  expect(page.names(isPaid)).toEqual(['a'])
  expect(page.names(isUnanswered)).toEqual(['c'])
  const reasons = page.rows().map(({ trouble }) => trouble)
  expect(reasons).toEqual([undefined, 'Closed', undefined, 'Service is busy', expect.any(String)])
})

test.each([
  ['a wrong PIN ends it', refused('Wrong PIN'), refused('Changed'), ['a', 'b']],
  ['a lost connection ends it', unknown, unknown, ['a', 'b']],
  ['a right PIN goes on', refused('Closed'), done(undefined), ['a', 'b', 'c', 'd']],
])('after a bill that was not paid, %s', async (_, payment, pinCheck, sent) => {
  server.due = { a: '0' }
  server.payment = { b: payment }
  server.signInAgain = () => pinCheck
  const page = await open(['a', 'b', 'c', 'd'])
  expect(await page.pay(['a', 'b', 'c', 'd'], '2580')).toEqual(['a', 'b', 'c', 'd'])
  // The first one was not sent, since it was paid meanwhile.
  expect(server.sent).toEqual(sent.slice(1))
  const isPaidOrTold = page.rows().map((row) => isPaid(row) || isUnanswered(row) || !!row.trouble)
  expect(isPaidOrTold).not.toContain(false)
})

test('bills of a holder who has signed out meanwhile are not sent for the next one', async () => {
  const page = await open(['a', 'b'])
  server.payment = {
    get a() {
      endedSessions.count++
      return done(0)
    },
  }
  await page.pay(['a', 'b'], '2580')
  expect(server.sent).toEqual(['a'])
})

test('a bill that another phone has paid meanwhile is not paid again', async () => {
  const page = await open(['a', 'b'])
  server.due = { a: '0' }
  await page.pay(['a', 'b'], '2580')
  expect(server.sent).toEqual(['b'])
  expect(page.rows()[0]!.trouble).toEqual(expect.any(String))
})

test('a client that is closed in the middle pays nothing twice', async () => {
  server.payment = { slow: new Promise<never>(() => {}) }
  void (await open(['quick', 'slow'])).pay(['quick', 'slow'], '2580')
  await vi.waitFor(async () =>
    expect((await sentPayments.unread()).map(({ answer }) => !!answer)).toContain(true),
  )

  server.payment = {}
  const page = await open(['quick', 'slow'])
  expect(page.names(isUnanswered)).toEqual(['slow'])
  // "quick" was paid, but the holder hasn't read that: a new bill of the same number may be the paid one.
  expect(page.names(mayBePaid)).toEqual(['quick', 'slow'])
  expect(page.names(isPayable)).toEqual(['quick', 'slow'])
  await page.pay(['slow'], '2580')
  expect(server.sent).toEqual(['quick', 'slow', 'slow'])
  expect(server.ids.get('slow')?.size).toBe(1)

  // Billers may ask for a paid bill again for a while, also after the holder has read its outcome.
  await page.forget()
  expect((await open(['quick', 'slow'])).names(mayBePaid)).toEqual(['quick', 'slow'])
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 25 * 60 * 60 * 1000 })
  expect((await open(['quick', 'slow'])).names(mayBePaid)).toEqual([])
  vi.useRealTimers()
})
