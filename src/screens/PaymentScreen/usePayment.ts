import { useContext, useState, useSyncExternalStore } from 'react'
import { carryOut, type CarriedPayment } from '../../payments/carryOut'
import type { Payment } from '../../payments/descriptor'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { holderNow } from '../../store/store'
import { useSession } from '../../session/useSession'
import { report } from './report'

/** Payments that were sent and have no answer yet, with the holder's wallet number. */
const unanswered = new Map<CarriedPayment, string | undefined>()

/**
 * Carries out a payment and re-renders with each of its steps. The payment continues when the page is
 * closed; a page that is opened for the same payment joins it.
 */
export function usePayment(payment: Payment) {
  const { say, confirm } = useContext(MessageContext)
  const { renew } = useSession()

  const [carried] = useState(() => {
    const holder = holderNow().walletId
    for (const [sent, sender] of unanswered)
      if (sender === holder && sent.matches(payment)) return sent
    const started = carryOut(payment, (notice, carried) => {
      // Another holder may have signed in since.
      if (holderNow().walletId === holder) report(notice, carried, { say, confirm, renew })
    })
    started.onChange(() => {
      const isUnanswered = ['paying', 'unknown'].includes(started.state().step)
      if (isUnanswered) unanswered.set(started, holder)
      else unanswered.delete(started)
    })
    return started
  })
  const state = useSyncExternalStore(carried.onChange, carried.state)
  return { carried, state, rules: carried.rules }
}
