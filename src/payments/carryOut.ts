import { newId } from '../platform/newId'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { getSecureWalletID, setStorageGUID } from '../services/core/deviceStorage'
import type { Quote } from '../services/payments/fees'
import { withPin } from '../session/holderPin'
import { endedSessions } from '../session/logOut'
import { noAnswerText, reasonOf } from '../shared/messages'
import { debugLog } from '../utils/debugLog'
import { withTimeout } from '../utils/withTimeout'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import {
  amountsOf,
  firstState,
  nextStep,
  type PaymentEffect,
  type PaymentEvent,
  type PaymentState,
  type PaymentNotice,
} from './nextStep'
import { payeeOf, type Rules } from './rules'
import { isSame, rulesFor } from './table'
import { sentPayments, type SentPayment } from './sentPayments'

const STORAGE_TIMEOUT = 3000

export type CarriedPayment = {
  payment: Payment
  send(event: PaymentEvent): void
  state(): PaymentState
  rules: Rules
  onChange(listener: () => void): () => void
  matches(payment: Payment): boolean
  /** Removes the stored payment once the holder has read its outcome. */
  forget(): Promise<void>
  /** Ends an unanswered payment with what the holder has found in the history. */
  settle(isPaid: boolean): Promise<void>
  /** Pays again, although the same payment was already made. */
  repeat(): void
}
export type Notify = (notice: PaymentNotice, carried: CarriedPayment) => void

/**
 * Carries out one payment, from its price to its outcome. It is independent of any page: `notify` gets
 * the outcome wherever the holder is by then. A payment is stored before it is sent, so that it keeps its
 * message id when it is opened again after a restart. `judge` may refuse an answer that counts as paid
 * elsewhere.
 */
export function carryOut(
  opened: Payment,
  notify: Notify,
  judge = (answer: Answer): Answer => answer,
) {
  let payment = opened
  let state: PaymentState = firstState
  const rules = rulesFor(opened)
  let messageId = newId()
  const openedAt = Date.now()
  /** Message ids of equal payments that the holder has decided to repeat. They don't block a new one. */
  const earlierIds = new Set<string>()
  const changes = listeners<void>()

  function send(event: PaymentEvent) {
    const [next, ...effects] = nextStep(state, event)
    if (next === state) return
    state = next
    changes.tell()
    effects.forEach(perform)
  }

  function perform(effect: PaymentEffect) {
    if (effect.type === 'price') void price(effect.promoCode)
    else if (effect.type === 'pay') void pay(effect.pin)
    else notify(effect, carried)
  }

  const isSamePayment = (other: Payment) => isSame(payment, other)

  /** The same payment, sent by another page or before a restart. */
  async function findSent() {
    const known = await sentPayments.ofHolder()
    const sent = known.find((one) => isSamePayment(one.payment) && !earlierIds.has(one.messageId))
    if (sent?.answer?.outcome !== 'refused') return sent
    // The home page has already shown this refusal. Forget the payment, so that it can be tried again.
    await sentPayments.close(sent.messageId)
  }

  /** Continues a payment that was already sent, instead of sending a second one. */
  function resume(sent: SentPayment) {
    // A request that is repeated under its message id must be exactly the same.
    payment = sent.payment
    messageId = sent.messageId
    send({ type: 'foundSent', ...sent })
  }

  /** Starts over with the payment as it was opened, and fetches its price again. */
  function restart(id: string) {
    payment = opened
    messageId = id
    send({ type: 'restart' })
  }

  async function price(promoCode: string) {
    const answer = await attempt(async () => {
      const sent = state.quote ? undefined : await findSent()
      if (sent) return resume(sent)
      return rules.quote(payment, promoCode)
    })
    if (answer) send({ type: 'priced', promoCode, answer })
  }

  /** Checks right before paying that the payment can still be made, and costs what the holder has agreed to. */
  async function isReady() {
    const { quote, promoCode, isInDoubt } = state
    // A retry must be the same request. Only where the last quoted price is charged, it has to be quoted again.
    if (isInDoubt && !rules.isChargedAsQuoted) return true
    const price = await attempt(() => rules.quote(payment, promoCode, true))
    // No payment was sent in this try, so a lost answer counts as refused, not as unknown.
    if (price.outcome === 'unknown') return refuse(noAnswerText())
    // A retry goes out whatever this price says: the first try may already have used up the balance.
    if (isInDoubt) return true
    if (price.outcome === 'refused') return refuse(price.message)
    const rowsOf = (priced: Quote) => JSON.stringify(rules.rows(payment, priced))
    const hasNewRows = rowsOf(price.data) !== rowsOf(quote!)
    send({ type: 'repriced', quote: price.data, hasNewRows })
    if (state.step !== 'paying' || !rules.check) return state.step === 'paying'
    const check = await attempt(() => rules.check!(payment))
    return check.outcome === 'done' || refuse(reasonOf(check))
  }

  async function pay(pin: string) {
    const session = endedSessions.count
    if (!(await isReady())) return
    // Another holder may have signed in meanwhile, and would pay.
    if (session !== endedSessions.count) return void refuse('')
    const { quote, promoCode, typed, favourite, isInDoubt } = state
    const now = Date.now()
    let { sentAt = now } = state
    if (now - sentAt > (rules.codeLifetime ?? Infinity)) {
      // Under the same message id the middleware would return the expired code again.
      earlierIds.add(messageId)
      messageId = newId()
      sentAt = now
    }
    const { total } = amountsOf(state)!
    const order = { quote: quote!, total, promoCode, messageId, pin }
    const holder = (await getSecureWalletID().catch(() => null)) ?? ''
    const payee = payeeOf(rules.rows(payment, quote!))
    const { isRequest } = rules
    const shown = { payee, total, quote: quote!, promoCode, typed, favourite, isRequest }
    const sending = { ...shown, holder, payment, messageId, sentAt }
    const isKnown = ({ messageId: id, readAt = Infinity }: SentPayment) =>
      earlierIds.has(id) || (isInDoubt && id === messageId) || readAt <= openedAt
    const sent = await tryStorage(sentPayments.begin(sending, isSamePayment, isKnown))
    if (sent) return resume(sent)
    await tryStorage(setStorageGUID(messageId))

    const request = async () => judge(await rules.pay!(payment, order))
    const answer = await attempt(() => (pin ? withPin(request) : request()))
    // A refused retry doesn't tell whether the first try was paid.
    const isCertain = answer.outcome === 'done' || (answer.outcome === 'refused' && !isInDoubt)
    if (isCertain) await tryStorage(sentPayments.answer(messageId, answer))
    send({ type: 'answered', answer, sentAt })
  }

  function refuse(reason: string) {
    send({ type: 'answered', answer: refused(reason) })
    return false
  }
  const close = () => sentPayments.close(messageId, ...earlierIds).catch(() => {})

  const carried: CarriedPayment = {
    get payment() {
      return payment
    },
    send,
    state: () => state,
    rules,
    onChange: changes.add,
    matches: isSamePayment,
    // A refused retry doesn't tell whether the first try was paid, so the payment stays stored.
    forget: async () => (state.isInDoubt ? undefined : close()),
    async settle(isPaid) {
      // A request that the holder no longer needs has brought no code.
      const isMade = isPaid && !rules.isRequest
      if (isMade) await sentPayments.answer(messageId, done(undefined)).catch(() => {})
      await close()
      if (isPaid) return send({ type: 'settled' })
      // An unchanged request keeps its message id: if it was paid after all, it isn't paid twice.
      restart(JSON.stringify(payment) === JSON.stringify(opened) ? messageId : newId())
    },
    repeat() {
      earlierIds.add(messageId)
      restart(newId())
    },
  }
  send({ type: 'price', promoCode: '' })
  return carried
}

/** Goes on without the storage if it fails or takes too long, so that it can't block a payment. */
const tryStorage = <Result>(work: Promise<Result>) =>
  withTimeout(STORAGE_TIMEOUT, work).catch(() => undefined)

/** Turns an exception into an unknown outcome, since the request may have been sent before it. */
async function attempt<Result>(work: () => Promise<Result> | Result) {
  try {
    return await work()
  } catch (error) {
    debugLog(String((error as Error)?.stack ?? error))
    return unknown
  }
}
