import type { TillPayment } from '../../platform/nfc/types'

/** How long a card waits for a till, in seconds. */
export const WAIT_SECONDS = 60
/** A till may report a payment this much later, in milliseconds. */
export const LATE_TIME = 30_000

export type Outcome = 'paid' | 'timeout'

type Options = {
  pay: (onPaid: () => void) => TillPayment
  onSecond: (left: number) => void
  /** Hears of a payment also after the time was up or the holder has left. */
  onEnd: (outcome: Outcome) => void
}

// A till doesn't say which payment it has taken: only the newest listens.
let stopListeningToLast = () => {}

/**
 * Waits for a till. However the wait ends, the card is disarmed before anything else is said; a payment
 * that went through is never called too late.
 */
export function waitForTill({ pay, onSecond, onEnd }: Options) {
  let left = WAIT_SECONDS
  let isPaid = false
  let isOver = false

  stopListeningToLast()
  const payment = pay(() => {
    if (isPaid) return
    isPaid = isOver = true
    clearInterval(timer)
    payment.stopListening()
    onEnd('paid')
  })
  stopListeningToLast = payment.stopListening
  const disarm = async () => {
    if (isOver) return
    isOver = true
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
