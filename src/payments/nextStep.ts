import type { Answer } from '../services/core/answer'
import type { Quote } from '../services/payments/fees'
import { toFils, type Fils } from '../utils/amounts'

export type PaymentState = {
  step:
    /** The middleware is asked what it costs. */
    | 'pricing'
    /** It didn't say, or not for sure: it has to be asked again. */
    | 'unpriced'
    /** It will not do this payment. */
    | 'closed'
    /** The holder reads, edits, and may pay. */
    | 'open'
    /** The request is on its way. */
    | 'paying'
    | 'paid'
    /** No answer came: the money may have moved. */
    | 'unknown'
  /** What was shown last, with the promo code that it was asked for. */
  quote: Quote | null
  promoCode: string
  /** The amount as the holder typed it, where it is not the quoted one. */
  typed: string | null
  /** Whether the payee becomes a favourite once this is paid, and how the holder calls a bill. */
  favourite: { isWanted: boolean; name: string }
  /** An earlier try got no answer. Whatever a later one says, the payment must not change any more. */
  isInDoubt: boolean
  /** When it was sent, if another page did that, or this one before a restart. */
  sentAt?: number
}

export type PaymentEvent =
  /** With a promo code or, to go without one, an empty text. */
  | { type: 'price'; promoCode: string }
  | { type: 'priced'; promoCode: string; answer: Answer<Quote> }
  | { type: 'typed'; amount: string }
  | { type: 'favourite'; isWanted?: boolean; name?: string }
  /** The holder gave the PIN, or nothing when the phone recognised them. */
  | { type: 'authorised'; pin: string }
  | { type: 'answered'; answer: Answer }
  /** It was sent before, by another page or before a restart. The answer is there if one came. */
  | {
      type: 'remembered'
      quote: Quote
      promoCode: string
      typed: string | null
      sentAt: number
      favourite?: PaymentState['favourite']
      answer?: Answer
    }
  /** It would cost something else than the holder has agreed to. */
  | { type: 'repriced'; quote: Quote }
  /** The holder saw in the history that it was paid. */
  | { type: 'settled' }
  /** It was not paid, or is to be paid once more. */
  | { type: 'anew' }

export type PaymentEffect =
  | { type: 'price'; promoCode: string }
  | { type: 'pay'; pin: string }
  /** What the holder has to hear of, wherever they are by now. */
  | Tidings

export type Tidings =
  /** `sentAt` is there if it was paid before the holder opened it now. */
  | { type: 'paid'; message: string; data: unknown; sentAt?: number }
  | { type: 'refused' | 'closed'; message: string }
  | { type: 'repriced'; before: Fils }
  /** The holder has found out by themselves that it was paid: `settled`. */
  | { type: 'unknown' | 'unpriced' | 'settled' }

type Step = [next: PaymentState, ...effects: PaymentEffect[]]

export const firstState: PaymentState = {
  step: 'unpriced',
  quote: null,
  promoCode: '',
  typed: null,
  favourite: { isWanted: false, name: '' },
  isInDoubt: false,
}

/** The amounts as they are shown and charged. */
export function amountsOf({ quote, typed }: PaymentState) {
  if (!quote || typed === null) return quote
  const amount: Fils = toFils(typed)
  return { ...quote, amount, total: amount + quote.fees - quote.discount }
}

/** One payment: what happens, the state that follows, and what is to be done about it. */
export function nextStep(state: PaymentState, event: PaymentEvent): Step {
  const { step } = state
  switch (event.type) {
    case 'price':
      if (step !== 'open' && step !== 'unpriced') break
      return [
        { ...state, step: 'pricing' },
        { type: 'price', promoCode: event.promoCode },
      ]

    case 'priced': {
      if (step !== 'pricing') break
      const { answer, promoCode } = event
      if (answer.outcome === 'done')
        return [{ ...state, step: 'open', quote: answer.data, promoCode }]
      if (answer.outcome === 'refused')
        return [
          { ...state, step: 'closed' },
          { type: 'closed', message: answer.message },
        ]
      // The middleware charges what it has quoted last, which is no longer sure to be what is shown.
      return [{ ...state, step: 'unpriced' }, { type: 'unpriced' }]
    }

    case 'typed':
      if (step !== 'open') break
      return [{ ...state, typed: event.amount }]

    case 'favourite': {
      const { type: _, ...wish } = event
      return [{ ...state, favourite: { ...state.favourite, ...wish } }]
    }

    case 'authorised':
      if (step !== 'open' && step !== 'unknown') break
      return [
        { ...state, step: 'paying' },
        { type: 'pay', pin: event.pin },
      ]

    case 'answered': {
      if (step !== 'paying') break
      const { answer } = event
      if (answer.outcome === 'done')
        return [
          { ...state, step: 'paid', isInDoubt: false },
          { type: 'paid', message: answer.message, data: answer.data },
        ]
      if (answer.outcome === 'unknown')
        return [{ ...state, step: 'unknown', isInDoubt: true }, { type: 'unknown' }]
      return [
        { ...state, step: state.isInDoubt ? 'unknown' : 'open' },
        { type: 'refused', message: answer.message },
      ]
    }

    case 'remembered': {
      if (step !== 'pricing' && step !== 'paying') break
      const { quote, promoCode, typed, sentAt, favourite = state.favourite, answer } = event
      const sent: PaymentState = { ...state, quote, promoCode, typed, sentAt, favourite }
      if (answer?.outcome !== 'done') return [{ ...sent, step: 'unknown', isInDoubt: true }]
      const { message, data } = answer
      return [
        { ...sent, step: 'paid' },
        { type: 'paid', message, data, sentAt },
      ]
    }

    case 'repriced':
      if (step !== 'paying') break
      return [
        { ...state, step: 'open', quote: event.quote },
        { type: 'repriced', before: amountsOf(state)!.total },
      ]

    case 'settled':
      if (step !== 'unknown') break
      return [{ ...state, step: 'paid', isInDoubt: false }, { type: 'settled' }]

    case 'anew': {
      if (step !== 'unknown' && step !== 'paid') break
      // What was not paid is wanted as before: a part of a bill must not become the whole.
      const { typed, promoCode } = step === 'unknown' ? state : firstState
      return [
        { ...firstState, typed, promoCode, favourite: state.favourite, step: 'pricing' },
        { type: 'price', promoCode },
      ]
    }
  }
  return [state]
}
