import { durableStore } from '../platform/durableStore'
import { otherPages } from '../platform/otherPages'
import type { Answer } from '../services/core/answer'
import { getSecureWalletID } from '../services/core/deviceStorage'
import type { Quote } from '../services/payments/fees'
import { sealedStore } from '../store/sealedStore'
import type { Fils } from '../utils/amounts'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import type { PaymentState } from './nextStep'

/** A payment whose outcome the holder hasn't read yet, with all that is needed to send it again. */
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
  /** When the holder read that it was paid. An equal payment then goes out, unless its summary was open before. */
  readAt?: number
}

const DAY = 24 * 60 * 60 * 1000

const name = 'paymentsUnderWay'
const storage = sealedStore(name, durableStore)
/**
 * Where version 1.0.0 writes the list, which may still be open in another tab. Remove this when nobody updates from
 * it any more.
 */
const formerStorage = sealedStore(name)

/** The list while the phone refuses to store it, such as because it is full. It lasts until the client closes. */
let unsaved: SentPayment[] | undefined

async function readFrom({ get }: typeof storage): Promise<SentPayment[]> {
  try {
    const stored: unknown = JSON.parse((await get()) ?? '[]')
    const isCurrent = (one?: Partial<SentPayment>) =>
      one?.payment && one.messageId && !(one.readAt && Date.now() - one.readAt > DAY)
    return Array.isArray(stored) ? stored.filter(isCurrent) : []
  } catch {
    return []
  }
}

async function read() {
  if (unsaved) return unsaved
  const all = await readFrom(storage)
  const isNew = ({ messageId }: SentPayment) => all.every((one) => one.messageId !== messageId)
  return [...all, ...(await readFrom(formerStorage)).filter(isNew)]
}

// All tabs of a browser share the stored list, so each change takes its turn.
const changes = listeners<void>()
const change = async (next: (all: SentPayment[]) => SentPayment[]) => {
  await otherPages.inTurn(name, async () => {
    const all = next(await read())
    const isSaved = storage.set(JSON.stringify(all)).then(
      () => true,
      () => false,
    )
    unsaved = (await isSaved) ? undefined : all
  })
  changes.tell()
}

async function allOfHolder() {
  const holder = await getSecureWalletID().catch(() => null)
  return (await otherPages.inTurn(name, read)).filter((one) => one.holder === holder)
}

/**
 * The payments that this phone has sent. They are stored encrypted and outlive a restart, so that the
 * same payment is never sent under a second message id.
 */
export const sentPayments = {
  onChange: changes.add,
  /** False if a restart would forget them, so that the same payment could be sent under another message id. */
  areSaved: () => !unsaved,
  /** Finds out whether the phone has room for them. */
  trySaving: () => change((all) => all),
  /** Those whose outcome the holder hasn't read. */
  ofHolder: async () => (await allOfHolder()).filter(({ readAt }) => !readAt),
  /** When a payment was last made, if that was within a day or its outcome wasn't read. */
  async paidAt(isSame: (payment: Payment) => boolean) {
    const paid = (await allOfHolder()).find(
      ({ payment, answer }) => answer?.outcome === 'done' && isSame(payment),
    )
    return paid?.sentAt
  },
  /**
   * Stores a payment before it is sent. If the same payment was already sent, by another page or before
   * a restart, returns that one instead, unless `isKnown` says that the holder knows of it.
   */
  async begin(
    one: SentPayment,
    isSame: (payment: Payment) => boolean,
    isKnown: (sent: SentPayment) => boolean,
  ) {
    let sent: SentPayment | undefined
    await change((all) => {
      const isTry = ({ holder, payment }: SentPayment) => holder === one.holder && isSame(payment)
      const mayBePaid = (other: SentPayment) =>
        other.answer?.outcome !== 'refused' && !isKnown(other)
      sent = all.find((other) => isTry(other) && mayBePaid(other))
      return sent ? all : [...all.filter((other) => !isTry(other)), one]
    })
    return sent
  },
  /** Stores the answer until the holder has read it. */
  answer: (messageId: string, answer: Answer) =>
    change((all) => all.map((one) => (one.messageId === messageId ? { ...one, answer } : one))),
  /** Call when the holder has read the outcomes. Only paid ones are kept. */
  close: (...messageIds: string[]) =>
    change((all) =>
      all.flatMap((one) => {
        if (!messageIds.includes(one.messageId)) return one
        return one.answer?.outcome === 'done' ? { ...one, readAt: Date.now() } : []
      }),
    ),
}
