import { t } from '../i18n'
import { newId } from '../platform/newId'
import { done, refused, unknown, type Answer } from '../services/core/answer'
import { getSecurePinCode, getSecureWalletID, setStorageGUID } from '../services/core/deviceStorage'
import { once } from '../services/core/once'
import type { Quote } from '../services/payments/fees'
import { endedSessions } from '../session/logOut'
import { noAnswerText, reasonOf } from '../shared/messages'
import { money } from '../utils/amounts'
import { debugLog } from '../utils/debugLog'
import { withTimeout } from '../utils/withTimeout'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import {
  amountsOf,
  firstState,
  nextState,
  type PaymentEffect,
  type PaymentEvent,
  type PaymentState,
  type PaymentNotice,
} from './paymentState'
import { payeeOf, type Rules } from './rules'
import { isSamePayment, rulesFor } from './rulesFor'
import { sentPayments, type SentPayment } from './sentPayments'

const STORAGE_TIMEOUT = 3000

export type CarriedPayment = {
  payment: Payment
  send(event: PaymentEvent): void
  state(): PaymentState
  rules: Rules
  onChange(listener: () => void): () => void
  matches(payment: Payment): boolean
  /** Call when the holder has read the outcome. */
  markRead(): Promise<void>
  /** Ends an unanswered payment, as the holder has found it in the history. */
  settle(isPaid: boolean): Promise<void>
  /** Shows what another tab has done with an unanswered payment meanwhile. */
  catchUp(): Promise<void>
  /** Pays again, although the same payment was already made. */
  repeat(): void
}
type Notify = (notice: PaymentNotice, carried: CarriedPayment) => void

type Request = Pick<SentPayment, 'payment' | 'quote' | 'promoCode' | 'typed'>
/** All that a request depends on. Only equal requests may have the same message id. */
const requestOf = ({ payment, quote, promoCode, typed }: Request) =>
  JSON.stringify([payment, quote, promoCode, typed])

/**
 * Carries out one payment, from its price to its outcome, also after the holder has left its page. `notify` is called
 * with all that the holder has to be told. A payment is stored before it is sent, so that it keeps its message id when
 * it is opened again after a restart. `judge` can turn an answer into a refusal, for callers that count fewer codes as
 * paid.
 */
export function carryOut(
  opened: Payment,
  notify: Notify,
  judge = (answer: Answer): Answer => answer,
) {
  /** As this page has opened it, or as it was already sent. */
  let payment = opened
  let state: PaymentState = firstState
  const rules = rulesFor(opened)
  /** The last try, by this page or by an earlier one. It has an answer if this page has found it already paid. */
  let last: SentPayment | undefined
  /** What the holder had entered here before this page found that the payment was already sent. */
  let entered: PaymentState | undefined
  const changes = listeners<void>()

  function send(event: PaymentEvent) {
    const [next, ...effects] = nextState(state, event)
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

  const matches = (other: Payment) => isSamePayment(payment, other)
  const payeeFor = (quote: Quote) => payeeOf(rules.rows(payment, quote))

  /** The same payment, sent by another page or before a restart. */
  async function findSent() {
    // The holder knows that this one was paid, and wants to pay once more.
    const repeatedId = last?.answer && last.messageId
    const all = (await sentPayments.unread()).filter(
      (one) => matches(one.payment) && one.messageId !== repeatedId,
    )
    const isRefused = ({ answer }: SentPayment) => answer?.outcome === 'refused'
    // The home page has already shown these refusals, so the payments can be tried again.
    const refusedIds = all.filter(isRefused).map(({ messageId }) => messageId)
    if (refusedIds.length) await sentPayments.markRead(...refusedIds)
    return all.find((one) => !isRefused(one))
  }

  /** Continues a payment that was already sent, instead of sending a second one. */
  function resume(sent: SentPayment) {
    if (state.quote) entered ??= state
    payment = sent.payment
    last = sent
    send({ type: 'foundSent', ...sent })
  }

  /** Starts over with what the holder has entered last, and fetches the price again. */
  function restart({ typed, promoCode, favourite } = entered ?? state) {
    payment = opened
    entered = undefined
    send({ type: 'restart', typed, promoCode, favourite })
  }

  /**
   * Shows what another tab has done with this unanswered payment: tried it again, or found out whether it was paid.
   * Returns false if it has.
   */
  async function isUntouched() {
    const all = (await tryStorage(sentPayments.all())) ?? [last!]
    const sent = all.find(
      ({ payment: other, answer, sentAt }) =>
        matches(other) && answer?.outcome !== 'refused' && sentAt >= last!.sentAt,
    )
    if (sent && !sent.answer && sent.sentAt === last!.sentAt) return true
    if (sent) resume(sent)
    else restart()
    return false
  }

  async function price(promoCode: string) {
    const answer = await attempt(async () => {
      const sent = state.quote ? undefined : await findSent()
      if (sent) return resume(sent)
      return rules.quote(payment, promoCode)
    })
    if (answer) send({ type: 'priced', promoCode, answer })
  }

  /**
   * Checks right before paying that the payment can still be made, and costs what the holder has agreed to. If not,
   * tells the holder and returns false.
   */
  async function isReady() {
    const { quote, promoCode, isInDoubt } = state
    if (isInDoubt && !(await isUntouched())) return false
    // Asking for a code again costs nothing.
    if (isInDoubt && rules.isRequest) return true
    const price = await attempt(() => rules.quote(payment, promoCode, true))
    // No payment was sent in this try, so a lost answer counts as refused, not as unknown.
    if (price.outcome === 'unknown') return refuse(noAnswerText())
    if (isInDoubt) {
      // A refused price is no reason against a retry: the first try may have used up the balance.
      if (price.outcome === 'refused') return true
      // An alias may have a new owner.
      const payee = payeeFor(price.data)
      if (payee !== payeeFor(quote!)) return refuse(t('PaymentFlow.OtherPayee', { payee }))
      const { total } = amountsOf({ ...state, quote: price.data })!
      if (total <= amountsOf(state)!.total) return true
      return refuse(t('PaymentFlow.HigherPrice', { price: money(total) }))
    }
    if (price.outcome === 'refused') return refuse(price.message)
    const rowsOf = (priced: Quote) => JSON.stringify(rules.rows(payment, priced))
    const hasNewRows = rowsOf(price.data) !== rowsOf(quote!)
    send({ type: 'repriced', quote: price.data, hasNewRows })
    if (state.phase !== 'paying' || !rules.check) return state.phase === 'paying'
    const check = await attempt(() => rules.check!(payment))
    return check.outcome === 'done' || refuse(reasonOf(check))
  }

  /** The payment as the page shows it now, with its message id: that of the last try if the request is the same. */
  async function nextTry(): Promise<SentPayment> {
    const { promoCode, typed, favourite } = state
    const quote = state.quote!
    const { isRequest, codeLifetime = Infinity } = rules
    const holder = (await getSecureWalletID().catch(() => null)) ?? ''
    const { total } = amountsOf(state)!
    const shown = { payee: payeeFor(quote), total, quote, promoCode, typed, favourite, isRequest }
    const next = { ...shown, holder, payment }
    const now = Date.now()
    const anew = { ...next, messageId: newId(), sentAt: now }
    if (!last || last.answer || requestOf(last) !== requestOf(next)) return anew
    const { messageId, sentAt } = last
    // Under the same message id the middleware would return an expired code again.
    if (now - sentAt > codeLifetime) return anew
    // A code is valid from its first request on.
    return { ...next, messageId, sentAt: isRequest ? sentAt : now }
  }

  async function pay(typedPin: string) {
    const session = endedSessions.count
    if (!(await isReady())) return
    const pin = typedPin || (rules.needsPin ? await getSecurePinCode().catch(() => null) : '')
    // Another holder may have signed in meanwhile, and would pay.
    if (session !== endedSessions.count) return void refuse('')
    if (pin === null) return void refuse(t('Login.NoLongerValid'))

    const { isInDoubt } = state
    const next = await nextTry()
    const replacedId = isInDoubt || last?.answer ? last?.messageId : undefined
    const sent = await tryStorage(sentPayments.begin(next, matches, replacedId))
    if (sent) return resume(sent)
    last = next
    const { messageId, sentAt, quote, total, promoCode } = next
    await tryStorage(setStorageGUID(messageId))

    const order = { quote, total, promoCode, messageId, pin }
    const answer = await attempt(async () => judge(await once(() => rules.pay!(payment, order))))
    // A refused retry doesn't tell whether the first try was paid.
    const isCertain = answer.outcome === 'done' || (answer.outcome === 'refused' && !isInDoubt)
    if (isCertain) await tryStorage(sentPayments.answer(messageId, answer))
    send({ type: 'answered', answer, sentAt, hasPin: !!pin })
  }

  /** Ends a try that wasn't sent. */
  function refuse(reason: string) {
    send({ type: 'answered', answer: refused(reason) })
    return false
  }
  const markRead = () => sentPayments.markRead(last?.messageId).catch(() => {})

  const carried: CarriedPayment = {
    get payment() {
      return payment
    },
    send,
    state: () => state,
    rules,
    onChange: changes.add,
    matches,
    // A refused retry doesn't tell whether the first try was paid, so the payment stays stored.
    markRead: async () => (state.isInDoubt ? undefined : markRead()),
    async settle(isPaid) {
      if (!isPaid && !(await isUntouched())) return
      // For a cash code, `isPaid` only says that the holder no longer needs it.
      if (isPaid && !rules.isRequest)
        await sentPayments.answer(last!.messageId, done(undefined)).catch(() => {})
      await markRead()
      if (isPaid) send({ type: 'settled' })
      else restart()
    },
    async catchUp() {
      if (state.phase === 'unknown') await isUntouched()
    },
    repeat: () => restart(entered ?? { ...firstState, favourite: state.favourite }),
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
