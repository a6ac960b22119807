import { t } from '../i18n'
import { newId } from '../platform/newId'
import { dataOf, done, refused, unknown, type Answer } from '../services/core/answer'
import { getSecurePinCode, getSecureWalletID, setStorageGUID } from '../services/core/deviceStorage'
import { once } from '../services/core/once'
import type { Quote } from '../services/payments/fees'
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
  /** Shows what another tab has made of an unanswered payment meanwhile. */
  catchUp(): Promise<void>
  /** Pays again, although the same payment was already made. */
  repeat(): void
}
export type Notify = (notice: PaymentNotice, carried: CarriedPayment) => void

type Request = Pick<SentPayment, 'payment' | 'quote' | 'promoCode' | 'typed'>
/** All that a request is made of. Under one message id it is always the same. */
const requestOf = ({ payment, quote, promoCode, typed }: Request) =>
  JSON.stringify([payment, quote, promoCode, typed])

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
  /** What was sent last, by this page or by the one that it goes on for. If that was paid, it is paid once more. */
  let last: SentPayment | undefined
  /** What the holder had entered here before this page found that the payment was already sent. */
  let entered: PaymentState | undefined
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
  const payeeFor = (quote: Quote) => payeeOf(rules.rows(payment, quote))

  /** The same payment, sent by another page or before a restart. */
  async function findSent() {
    const repeatedId = last?.answer && last.messageId
    const all = (await sentPayments.ofHolder()).filter(
      (one) => isSamePayment(one.payment) && one.messageId !== repeatedId,
    )
    const isRefused = ({ answer }: SentPayment) => answer?.outcome === 'refused'
    // The home page has already shown these refusals. Forget the payments, so that they can be tried again.
    const refusedIds = all.filter(isRefused).map(({ messageId }) => messageId)
    if (refusedIds.length) await sentPayments.close(...refusedIds)
    return all.find((one) => !isRefused(one))
  }

  /** Continues a payment that was already sent, instead of sending a second one. */
  function resume(sent: SentPayment) {
    if (state.quote) entered ??= state
    payment = sent.payment
    last = sent
    send({ type: 'foundSent', ...sent })
  }

  /** Starts over with what the holder has entered last, and fetches its price again. */
  function restart({ typed, promoCode, favourite } = entered ?? state) {
    payment = opened
    entered = undefined
    send({ type: 'restart', typed, promoCode, favourite })
  }

  /** Whether an unanswered payment is still as this page knows it. Another tab may have gone on with it. */
  async function isCurrent() {
    const all = (await tryStorage(sentPayments.all())) ?? [last!]
    const sent = all.find(
      ({ payment: other, answer, sentAt }) =>
        isSamePayment(other) && answer?.outcome !== 'refused' && sentAt >= last!.sentAt,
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

  /** Checks right before paying that the payment can still be made, and costs what the holder has agreed to. */
  async function isReady() {
    const { quote, promoCode, isInDoubt } = state
    if (isInDoubt && !(await isCurrent())) return false
    // A retry must be the same request. Only where the last quoted price is charged, it has to be quoted again.
    if (isInDoubt && !rules.isChargedAsQuoted) return true
    const price = await attempt(() => rules.quote(payment, promoCode, true))
    // No payment was sent in this try, so a lost answer counts as refused, not as unknown.
    if (price.outcome === 'unknown') return refuse(noAnswerText())
    if (isInDoubt) {
      // The price doesn't matter: the first try may have used up the balance. But an alias may have a new owner.
      const payee = payeeFor(dataOf(price) ?? quote!)
      return payee === payeeFor(quote!) || refuse(t('PaymentFlow.OtherPayee', { payee }))
    }
    if (price.outcome === 'refused') return refuse(price.message)
    const rowsOf = (priced: Quote) => JSON.stringify(rules.rows(payment, priced))
    const hasNewRows = rowsOf(price.data) !== rowsOf(quote!)
    send({ type: 'repriced', quote: price.data, hasNewRows })
    if (state.step !== 'paying' || !rules.check) return state.step === 'paying'
    const check = await attempt(() => rules.check!(payment))
    return check.outcome === 'done' || refuse(reasonOf(check))
  }

  async function pay(typedPin: string) {
    const session = endedSessions.count
    if (!(await isReady())) return
    const pin = typedPin || (rules.needsPin ? await getSecurePinCode().catch(() => null) : '')
    // Another holder may have signed in meanwhile, and would pay.
    if (session !== endedSessions.count) return void refuse('')
    if (pin === null) return void refuse(t('Login.NoLongerValid'))
    const { promoCode, typed, favourite, isInDoubt } = state
    const quote = state.quote!
    const { isRequest, codeLifetime = Infinity } = rules
    const holder = (await getSecureWalletID().catch(() => null)) ?? ''
    const { total } = amountsOf(state)!
    const shown = { payee: payeeFor(quote), total, quote, promoCode, typed, favourite, isRequest }
    const next = { ...shown, holder, payment }
    const now = Date.now()
    // Under the same message id the middleware would return an expired code again.
    const isExpired = now - (last?.sentAt ?? now) > codeLifetime
    const isRetry = !!last && !last.answer && !isExpired && requestOf(last) === requestOf(next)
    const messageId = isRetry ? last!.messageId : newId()
    // A code is valid from its first request on.
    const sentAt = isRetry && isRequest ? last!.sentAt : now
    const sending = { ...next, messageId, sentAt }
    const knownId = isInDoubt || last?.answer ? last?.messageId : undefined
    const sent = await tryStorage(sentPayments.begin(sending, isSamePayment, knownId))
    if (sent) return resume(sent)
    last = sending
    await tryStorage(setStorageGUID(messageId))

    const order = { quote, total, promoCode, messageId, pin }
    const answer = await attempt(async () => judge(await once(() => rules.pay!(payment, order))))
    // A refused retry doesn't tell whether the first try was paid.
    const isCertain = answer.outcome === 'done' || (answer.outcome === 'refused' && !isInDoubt)
    if (isCertain) await tryStorage(sentPayments.answer(messageId, answer))
    send({ type: 'answered', answer, sentAt, hasPin: !!pin })
  }

  function refuse(reason: string) {
    send({ type: 'answered', answer: refused(reason) })
    return false
  }
  const close = () => sentPayments.close(last?.messageId).catch(() => {})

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
      if (!isPaid && !(await isCurrent())) return
      // A request that the holder no longer needs has brought no code.
      const isMade = isPaid && !rules.isRequest
      if (isMade) await sentPayments.answer(last!.messageId, done(undefined)).catch(() => {})
      await close()
      if (isPaid) send({ type: 'settled' })
      else restart()
    },
    async catchUp() {
      if (state.step === 'unknown') await isCurrent()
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
