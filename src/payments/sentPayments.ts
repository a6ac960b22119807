import { durableStore } from '../platform/durableStore'
import { otherPages } from '../platform/otherPages'
import type { Answer } from '../services/core/answer'
import { getSecureWalletID } from '../services/core/deviceStorage'
import type { Quote } from '../services/payments/fees'
import { sealedStore } from '../store/sealedStore'
import type { Fils } from '../utils/amounts'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import type { PaymentState } from './paymentState'

/** A payment that this phone has sent, with all that is needed to send it again. */
export type SentPayment = {
  holder: string
  payment: Payment
  messageId: string
  /** In milliseconds. */
  sentAt: number
  payee: string
  total: Fils
  quote: Quote
  promoCode: string
  typed: string | null
  /** Whether to add the payee to the favourites after paying. */
  favourite?: PaymentState['favourite']
  /** Requests a code for cash, which moves no money by itself. */
  isRequest?: boolean
  answer?: Answer
  /** When the holder read the outcome. Only paid ones are kept after that, for a day. */
  readAt?: number
}

const DAY = 24 * 60 * 60 * 1000

const name = 'paymentsUnderWay'
const storage = sealedStore(name, durableStore)

type Change = (all: SentPayment[]) => SentPayment[]

/** Changes that couldn't be stored, such as because the phone is full. They last until the client closes. */
let unsaved: Change[] = []

async function readStored() {
  try {
    const stored = JSON.parse((await storage.get()) ?? '[]') as SentPayment[]
    return stored.filter(({ readAt }) => !readAt || Date.now() - readAt < DAY)
  } catch {
    return []
  }
}
const read = async () => unsaved.reduce((all, change) => change(all), await readStored())

// All tabs of a browser share the stored list, so only one at a time may change it.
const inTurn = <Result>(work: () => Promise<Result>) => otherPages.inTurn(name, work)

const changes = listeners<void>()
async function save(change: Change) {
  const all = change(await read())
  await storage.set(JSON.stringify(all)).then(
    () => (unsaved = []),
    () => unsaved.push(change),
  )
  changes.tell()
}
const change = (next: Change) => inTurn(() => save(next))

async function all() {
  const holder = await getSecureWalletID().catch(() => null)
  return (await inTurn(read)).filter((one) => one.holder === holder)
}

/**
 * The payments that this phone has sent. They are stored encrypted and outlive a restart, so that the
 * same payment is never sent under a second message id.
 */
export const sentPayments = {
  onChange: changes.add,
  /** False if a restart would forget them, so that the same payment could be sent under another message id. */
  areSaved: () => !unsaved.length,
  /** Finds out whether the phone has room for them. */
  trySaving: () => change((all) => all),
  /** All of the signed-in holder. */
  all,
  /** Those whose outcome the holder hasn't read. */
  unread: async () => (await all()).filter(({ readAt }) => !readAt),
  /** When a payment was last made, if that was within a day or its outcome wasn't read. */
  async paidAt(isSame: (payment: Payment) => boolean) {
    const paid = (await all()).find(
      ({ payment, answer }) => answer?.outcome === 'done' && isSame(payment),
    )
    return paid?.sentAt
  },
  /**
   * Stores a payment before it is sent. If the same payment was already sent, by another page or before a restart,
   * and the holder hasn't read its outcome, returns that one instead. `replacedId` is the message id of an earlier
   * try, which this one replaces.
   */
  begin: (next: SentPayment, isSame: (payment: Payment) => boolean, replacedId?: string) =>
    inTurn(async () => {
      const isTry = ({ holder, payment }: SentPayment) => holder === next.holder && isSame(payment)
      const mayBePaid = ({ messageId, answer, readAt }: SentPayment) =>
        messageId !== replacedId && answer?.outcome !== 'refused' && !readAt
      const sent = (await read()).find((one) => isTry(one) && mayBePaid(one))
      // On a full phone this change is applied again later, when other tabs may have added the same payment.
      if (!sent) await save((all) => [...all.filter((one) => !isTry(one) || mayBePaid(one)), next])
      return sent
    }),
  /** Stores the answer until the holder has read it. */
  answer: (messageId: string, answer: Answer) =>
    change((all) => all.map((one) => (one.messageId === messageId ? { ...one, answer } : one))),
  /** Call when the holder has read the outcomes. Forgets all but the paid ones. */
  markRead(...messageIds: (string | undefined)[]) {
    const readAt = Date.now()
    return change((all) =>
      all.flatMap((one) => {
        if (!messageIds.includes(one.messageId)) return one
        return one.answer?.outcome === 'done' ? { ...one, readAt } : []
      }),
    )
  },
}
