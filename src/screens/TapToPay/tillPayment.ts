import type { TillPayment } from '../../platform/nfc/types'

/** How long to wait for a payment terminal. */
export const WAIT_SECONDS = 60
/** Payments may be reported up to this many milliseconds after the card was disarmed. */
export const LATE_TIME = 30_000

export type Outcome = 'paid' | 'timeout'

type Options = {
  pay: (onPaid: () => void) => TillPayment
  onSecond: (left: number) => void
  /** Called for late payments too, after a timeout or after the holder has left the screen. */
  onEnd: (outcome: Outcome) => void
}

// The phone's payment event doesn't say which wait it belongs to, so only the latest one listens.
let stopListeningToLast = () => {}

/**
 * Arms a card and waits for a payment terminal. On a timeout the card is disarmed before the outcome is
 * reported, and a payment that arrives meanwhile counts as paid. Returns a function that disarms the card.
 */
export function waitForTill({ pay, onSecond, onEnd }: Options) {
  let left = WAIT_SECONDS
  let isPaid = false
  let hasEnded = false

  stopListeningToLast()
  const payment = pay(() => {
    if (isPaid) return
    isPaid = hasEnded = true
    clearInterval(timer)
    payment.stopListening()
    onEnd('paid')
  })
  stopListeningToLast = payment.stopListening
  const disarm = async () => {
    if (hasEnded) return
    hasEnded = true
    clearInterval(timer)
    setTimeout(payment.stopListening, LATE_TIME)
    await payment.cancel().catch(() => {})
  }
  const timer = setInterval(() => {
    if (left > 0) return onSecond(--left)
    void disarm().then(() => !isPaid && onEnd('timeout'))
  }, 1000)
  return disarm
}
