import { otherPages } from '../platform/otherPages'
import type { Answer } from '../services/core/answer'
import { getSecureWalletID } from '../services/core/deviceStorage'
import type { Quote } from '../services/payments/fees'
import { sealedStore } from '../store/sealedStore'
import type { Fils } from '../utils/amounts'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import type { PaymentState } from './nextStep'

/** A payment that was sent and whose outcome the holder doesn't know. It has all that it takes to send it again. */
export type UnderWay = {
  holder: string
  payment: Payment
  messageId: string
  /** When, in milliseconds. */
  sentAt: number
  /** What the holder knows it by. */
  payee: string
  total: Fils
  quote: Quote
  promoCode: string
  typed: string | null
  /** Whether its payee becomes a favourite once it is paid. */
  favourite?: PaymentState['favourite']
  /** It moves no money by itself. */
  isRequest?: boolean
  /** What came of it. It has not been read yet. */
  answer?: Answer
}

const name = 'paymentsUnderWay'
const kept = sealedStore(name)

async function read(): Promise<UnderWay[]> {
  try {
    const stored: unknown = JSON.parse((await kept.get()) ?? '[]')
    return Array.isArray(stored) ? stored.filter((one) => one?.payment && one.messageId) : []
  } catch {
    return []
  }
}

// All pages of a browser share them.
const changes = listeners<void>()
const change = async (next: (all: UnderWay[]) => UnderWay[]) => {
  await otherPages.inTurn(name, async () => kept.set(JSON.stringify(next(await read()))))
  changes.tell()
}

/**
 * What this phone has sent, until the holder has read what became of it. It outlives the page, the
 * session and the app, sealed, so that the same payment is never made anew under another message id.
 */
export const paymentsUnderWay = {
  onChange: changes.add,
  async ofHolder() {
    const holder = await getSecureWalletID().catch(() => null)
    const all = await otherPages.inTurn(name, read)
    return all.filter((one) => one.holder === holder)
  },
  /**
   * Keeps what is about to be sent. If the same was sent already, by another page or before a restart,
   * it gives that instead, unless the holder knows of it by its message id.
   */
  async begin(
    one: UnderWay,
    isSame: (payment: Payment) => boolean,
    isKnown: (messageId: string) => boolean,
  ) {
    let sent: UnderWay | undefined
    await change((all) => {
      const isTry = ({ holder, payment }: UnderWay) => holder === one.holder && isSame(payment)
      const mayBePaid = ({ messageId, answer }: UnderWay) =>
        answer?.outcome !== 'refused' && !isKnown(messageId)
      sent = all.find((other) => isTry(other) && mayBePaid(other))
      return sent ? all : [...all.filter((other) => !isTry(other)), one]
    })
    return sent
  },
  /** The answer has come, but the holder may be elsewhere. */
  answer: (messageId: string, answer: Answer) =>
    change((all) => all.map((one) => (one.messageId === messageId ? { ...one, answer } : one))),
  drop: (...messageIds: string[]) =>
    change((all) => all.filter(({ messageId }) => !messageIds.includes(messageId))),
}
