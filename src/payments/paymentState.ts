import type { Answer } from '../services/core/answer'
import type { Quote } from '../services/payments/fees'
import { toFils, type Fils } from '../utils/amounts'

export type PaymentState = {
  phase:
    /** The price is being fetched. */
    | 'pricing'
    /** No valid price: it has to be fetched again. */
    | 'unpriced'
    /** The middleware refused to price this payment, so it can't be made. */
    | 'closed'
    /** The holder can read the summary, edit it, and pay. */
    | 'open'
    /** The payment was sent and waits for its answer. */
    | 'paying'
    | 'paid'
    /** No answer came, so the money may have moved. */
    | 'unknown'
  /** The price that is shown, and the promo code that is applied to it. */
  quote: Quote | null
  promoCode: string
  /** The amount that the holder typed instead of the quoted one. */
  typed: string | null
  /** Whether to add the payee to the favourites after paying, and the holder's name for a bill. */
  favourite: { isWanted: boolean; name: string }
  /** An earlier try got no answer: the payment must not change, even if a retry is refused. */
  isInDoubt: boolean
  /** When the last try was sent, or the first one for a cash code. Set once its answer came or got lost. */
  sentAt?: number
}

export type PaymentEvent =
  /** Fetches the price. An empty `promoCode` removes the code. */
  | { type: 'price'; promoCode: string }
  | { type: 'priced'; promoCode: string; answer: Answer<Quote> }
  | { type: 'typed'; amount: string }
  | { type: 'favourite'; isWanted?: boolean; name?: string }
  /** `pin` is empty after a biometric check. */
  | { type: 'authorised'; pin: string }
  /** `hasPin`: the request was sent with a PIN of the holder's. */
  | { type: 'answered'; answer: Answer; sentAt?: number; hasPin?: boolean }
  /** The same payment was already sent, by another page or before a restart. */
  | {
      type: 'foundSent'
      quote: Quote
      promoCode: string
      typed: string | null
      sentAt: number
      favourite?: PaymentState['favourite']
      answer?: Answer
    }
  /** The price right before paying. `hasNewRows`: other rows of the summary have changed too. */
  | { type: 'repriced'; quote: Quote; hasNewRows: boolean }
  /** The holder has found in the history that the payment was made. */
  | { type: 'settled' }
  /** The payment was not made, or the holder wants to make it once more. */
  | ({ type: 'restart' } & Pick<PaymentState, 'typed' | 'promoCode' | 'favourite'>)

export type PaymentEffect =
  { type: 'price'; promoCode: string } | { type: 'pay'; pin: string } | PaymentNotice

/** What the holder has to be told, on whichever page they are. */
export type PaymentNotice =
  /** `sentAt` is set if the payment was already made when the holder opened it. */
  | { type: 'paid'; message: string; data: unknown; sentAt?: number }
  /** `hasPin`: a PIN was sent, which may be the reason. */
  | { type: 'refused'; message: string; hasPin: boolean }
  | { type: 'closed'; message: string }
  /** The summary has changed since the holder agreed to it, and maybe its total. */
  | { type: 'repriced'; before: Fils }
  /** `settled`: the holder has found in the history that the payment was made. */
  | { type: 'unknown' | 'unpriced' | 'settled' }

type Next = [state: PaymentState, ...effects: PaymentEffect[]]

export const firstState: PaymentState = {
  phase: 'unpriced',
  quote: null,
  promoCode: '',
  typed: null,
  favourite: { isWanted: false, name: '' },
  isInDoubt: false,
}

/** The amounts that are shown and charged, with the amount that the holder typed. */
export function amountsOf({ quote, typed }: PaymentState) {
  if (!quote || typed === null) return quote
  const amount: Fils = toFils(typed)
  return { ...quote, amount, total: amount + quote.fees - quote.discount }
}

/** The reducer of a payment: returns the next state and the effects to run. */
export function nextState(state: PaymentState, event: PaymentEvent): Next {
  const { phase } = state
  switch (event.type) {
    case 'price':
      if (phase !== 'open' && phase !== 'unpriced') break
      return [
        { ...state, phase: 'pricing' },
        { type: 'price', promoCode: event.promoCode },
      ]

    case 'priced': {
      if (phase !== 'pricing') break
      const { answer, promoCode } = event
      if (answer.outcome === 'done')
        return [{ ...state, phase: 'open', quote: answer.data, promoCode }]
      if (answer.outcome === 'refused')
        return [
          { ...state, phase: 'closed' },
          { type: 'closed', message: answer.message },
        ]
      // The middleware charges its last quote, which may now differ from the price that is shown.
      return [{ ...state, phase: 'unpriced' }, { type: 'unpriced' }]
    }

    case 'typed':
      if (phase !== 'open') break
      return [{ ...state, typed: event.amount }]

    case 'favourite': {
      const { type: _, ...wish } = event
      return [{ ...state, favourite: { ...state.favourite, ...wish } }]
    }

    case 'authorised':
      if (phase !== 'open' && phase !== 'unknown') break
      return [
        { ...state, phase: 'paying' },
        { type: 'pay', pin: event.pin },
      ]

    case 'answered': {
      if (phase !== 'paying') break
      const { answer, sentAt, hasPin = false } = event
      if (answer.outcome === 'done')
        return [
          { ...state, phase: 'paid', isInDoubt: false, sentAt },
          { type: 'paid', message: answer.message, data: answer.data },
        ]
      if (answer.outcome === 'unknown')
        return [{ ...state, phase: 'unknown', isInDoubt: true, sentAt }, { type: 'unknown' }]
      return [
        { ...state, phase: state.isInDoubt ? 'unknown' : 'open' },
        { type: 'refused', message: answer.message, hasPin },
      ]
    }

    case 'foundSent': {
      if (phase !== 'pricing' && phase !== 'paying' && phase !== 'unknown') break
      const { quote, promoCode, typed, sentAt, favourite = state.favourite, answer } = event
      const sent: PaymentState = { ...state, quote, promoCode, typed, sentAt, favourite }
      if (answer?.outcome !== 'done') return [{ ...sent, phase: 'unknown', isInDoubt: true }]
      const { message, data } = answer
      return [
        { ...sent, phase: 'paid', isInDoubt: false },
        { type: 'paid', message, data, sentAt },
      ]
    }

    case 'repriced': {
      if (phase !== 'paying') break
      const before = amountsOf(state)!.total
      const next = { ...state, quote: event.quote }
      // The holder has agreed to pay as much or more.
      if (amountsOf(next)!.total <= before && !event.hasNewRows) return [next]
      return [
        { ...next, phase: 'open' },
        { type: 'repriced', before },
      ]
    }

    case 'settled':
      if (phase !== 'unknown') break
      return [{ ...state, phase: 'paid', isInDoubt: false }, { type: 'settled' }]

    case 'restart': {
      if (phase !== 'unknown' && phase !== 'paid' && phase !== 'paying') break
      const { typed, promoCode, favourite } = event
      return [
        { ...firstState, typed, promoCode, favourite, phase: 'pricing' },
        { type: 'price', promoCode },
      ]
    }
  }
  return [state]
}
