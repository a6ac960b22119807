import { t } from '../i18n'
import { newId } from '../platform/newId'
import { refused, unknown } from '../services/core/answer'
import { getSecureWalletID, setStorageGUID } from '../services/core/deviceStorage'
import { noAnswerText } from '../shared/messages'
import { debugLog } from '../utils/debugLog'
import { inTime } from '../utils/inTime'
import { listeners } from '../utils/listeners'
import type { Payment } from './descriptor'
import {
  amountsOf,
  firstState,
  nextStep,
  type PaymentEffect,
  type PaymentEvent,
  type PaymentState,
  type Tidings,
} from './nextStep'
import { isSame, payeeOf, type Rules } from './rules'
import { isKnownType, loadRules } from './table'
import { paymentsUnderWay, type UnderWay } from './underWay'

const KEEPING_TIME = 3000

export type CarriedPayment = {
  payment: Payment
  send(event: PaymentEvent): void
  state(): PaymentState
  /** Known from the first price on. */
  rules(): Rules | undefined
  onChange(hear: () => void): () => void
  /** Whether this is another opening of the same payment. */
  is(payment: Payment): boolean
  /** The holder has read what became of it. Until then it is told again after a restart. */
  forget(): Promise<void>
  /** The holder has found out what became of a payment without an answer. */
  settle(isPaid: boolean): Promise<void>
  /** It was paid before, and the holder wants it once more. */
  repeat(): void
}
export type Tell = (tidings: Tidings, carried: CarriedPayment) => void

/**
 * Takes one payment from its price to its outcome. It needs no page: the answer to what was sent is
 * told wherever the holder is by then. Whatever is sent is kept first, so that the same payment, opened
 * again after a restart, goes on under its message id.
 */
export function carryOut(opened: Payment, tell: Tell) {
  let payment = opened
  let state: PaymentState = firstState
  let rules: Rules | undefined
  let messageId = newId()
  /** Message ids of the same payment that was made before, as the holder knows. */
  const earlier = new Set<string>()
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
    else tell(effect, carried)
  }

  const isThis = (other: Payment) => other === opened || (!!rules && isSame(rules, payment, other))

  /** The same payment, sent by another page or before a restart. */
  async function findSent() {
    const known = await paymentsUnderWay.ofHolder()
    const sent = known.find((one) => isThis(one.payment) && !earlier.has(one.messageId))
    if (sent?.answer?.outcome !== 'refused') return sent
    // Home has told why. It is over, and holds up no other try.
    await paymentsUnderWay.drop(sent.messageId)
  }

  /** What was sent already must not be sent as another payment. */
  function goOnWith(sent: UnderWay) {
    // A message id belongs to its request, which must not change by a word.
    payment = sent.payment
    messageId = sent.messageId
    send({ type: 'remembered', ...sent })
  }

  /** As it was opened, and at the price that it has by now. */
  function startAnew(id: string) {
    payment = opened
    messageId = id
    send({ type: 'anew' })
  }

  async function price(promoCode: string) {
    const answer = await attempt(async () => {
      if (!isKnownType(payment)) return refused(t('PaymentFlow.Unavailable'))
      rules ??= await loadRules(payment)
      const sent = state.quote ? undefined : await findSent()
      if (sent) return goOnWith(sent)
      return rules.quote(payment, promoCode, state.quote ?? undefined)
    })
    if (answer) send({ type: 'priced', promoCode, answer })
  }

  async function pay(pin: string) {
    const { quote, promoCode, typed, favourite, isInDoubt } = state
    if (rules!.isChargedAsQuoted) {
      const answer = await attempt(() => rules!.quote(payment, promoCode, quote!))
      // Nothing was sent now, so there is no doubt about it.
      if (answer.outcome === 'unknown') return refuse(noAnswerText())
      // What was paid already may be too much for the balance by now: its second try has to go out.
      if (!isInDoubt) {
        if (answer.outcome === 'refused') return refuse(answer.message)
        if (answer.data.total !== quote!.total)
          return send({ type: 'repriced', quote: answer.data })
      }
    }
    const { total } = amountsOf(state)!
    const order = { quote: quote!, total, promoCode, messageId, pin, isAgain: isInDoubt }
    const holder = (await getSecureWalletID().catch(() => null)) ?? ''
    const payee = payeeOf(rules!.rows(payment, quote!))
    const { isRequest } = rules!
    const shown = { payee, total, quote: quote!, promoCode, typed, favourite, isRequest }
    const sending = { ...shown, holder, payment, messageId, sentAt: Date.now() }
    const isKnown = (id: string) => earlier.has(id) || (isInDoubt && id === messageId)
    const sent = await kept(paymentsUnderWay.begin(sending, isThis, isKnown))
    if (sent) return goOnWith(sent)
    await kept(setStorageGUID(messageId))

    const answer = await attempt(() => rules!.pay!(payment, order))
    // A refusal of the second try says nothing about the first.
    const isClear = answer.outcome === 'done' || (answer.outcome === 'refused' && !isInDoubt)
    if (isClear) await kept(paymentsUnderWay.answer(messageId, answer))
    send({ type: 'answered', answer })
  }

  const refuse = (reason: string) => send({ type: 'answered', answer: refused(reason) })
  const drop = () => paymentsUnderWay.drop(messageId, ...earlier).catch(() => {})

  const carried: CarriedPayment = {
    get payment() {
      return payment
    },
    send,
    state: () => state,
    rules: () => rules,
    onChange: changes.add,
    is: isThis,
    // Reading that a second try was refused says nothing about the first.
    forget: async () => (state.isInDoubt ? undefined : drop()),
    async settle(isPaid) {
      await drop()
      if (isPaid) return send({ type: 'settled' })
      // Under its old id the same order is done once, even if the holder has looked too early.
      startAnew(JSON.stringify(payment) === JSON.stringify(opened) ? messageId : newId())
    },
    repeat() {
      earlier.add(messageId)
      startAnew(newId())
    },
  }
  send({ type: 'price', promoCode: '' })
  return carried
}

/** A store that doesn't answer must not hold up the payment for ever. */
const kept = <Result>(work: Promise<Result>) => inTime(KEEPING_TIME, work).catch(() => undefined)

/** A fault of the client's own may come before or after the work was done. */
async function attempt<Result>(work: () => Promise<Result> | Result) {
  try {
    return await work()
  } catch (error) {
    debugLog(String((error as Error)?.stack ?? error))
    return unknown
  }
}
