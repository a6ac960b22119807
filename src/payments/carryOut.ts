import { newId } from '../platform/newId'
import { unknown } from '../services/core/answer'
import { getSecureWalletID, setStorageGUID } from '../services/core/deviceStorage'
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
import { payeeOf, type Rules } from './rules'
import { loadRules } from './table'
import { contentOf, paymentsUnderWay } from './underWay'

const KEEPING_TIME = 3000

export type CarriedPayment = {
  payment: Payment
  send(event: PaymentEvent): void
  state(): PaymentState
  /** Known from the first price on. */
  rules(): Rules | undefined
  onChange(hear: () => void): () => void
  /** The holder has found out what became of a payment without an answer. */
  settle(isPaid: boolean): Promise<void>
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

  /** What was sent already must not be sent as another payment. */
  const findSent = async () =>
    (await paymentsUnderWay.ofHolder()).find(
      (sent) => contentOf(sent.payment) === contentOf(payment),
    )

  async function price(promoCode: string) {
    const answer = await attempt(async () => {
      rules ??= await loadRules(payment)
      const sent = state.quote ? undefined : await findSent()
      if (!sent) return rules.quote(payment, promoCode, state.quote ?? undefined)
      // A message id belongs to its request, which must not change by a word.
      payment = sent.payment
      messageId = sent.messageId
      return send({ type: 'remembered', ...sent })
    })
    if (answer) send({ type: 'priced', promoCode, answer })
  }

  async function pay(pin: string) {
    const { quote, promoCode, typed, isInDoubt } = state
    const { total } = amountsOf(state)!
    const order = { quote: quote!, total, promoCode, messageId, pin }
    const holder = (await getSecureWalletID().catch(() => null)) ?? ''
    const payee = payeeOf(rules!.rows(payment, quote!))
    const sent = { holder, payment, messageId, payee, total, quote: quote!, promoCode, typed }
    // A store that doesn't answer must not hold up the payment for ever.
    const kept = Promise.all([paymentsUnderWay.keep(sent), setStorageGUID(messageId)])
    await inTime(KEEPING_TIME, kept).catch(() => {})
    const answer = await attempt(() => rules!.pay!(payment, order))
    // A refusal of the second try says nothing about the first.
    if (answer.outcome === 'done' || (answer.outcome === 'refused' && !isInDoubt)) await forget()
    send({ type: 'answered', answer })
  }

  const forget = () => paymentsUnderWay.drop(messageId).catch(() => {})

  const carried: CarriedPayment = {
    get payment() {
      return payment
    },
    send,
    state: () => state,
    rules: () => rules,
    onChange: changes.add,
    async settle(isPaid) {
      await forget()
      send({ type: 'settled', isPaid })
    },
  }
  send({ type: 'price', promoCode: '' })
  return carried
}

/** A fault of the client's own may come before or after the work was done. */
async function attempt<Result>(work: () => Promise<Result> | Result) {
  try {
    return await work()
  } catch (error) {
    debugLog(String((error as Error)?.stack ?? error))
    return unknown
  }
}
