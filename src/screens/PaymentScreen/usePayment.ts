import { useContext, useEffect, useState, useSyncExternalStore } from 'react'
import { carryOut } from '../../payments/carryOut'
import type { Payment } from '../../payments/descriptor'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { returns } from '../../shared/returns'
import { holderNow } from '../../store/store'
import { useSession } from '../../session/useSession'
import { report } from './report'

/**
 * Carries out a payment and re-renders with each of its steps. The payment continues when the page is
 * closed.
 */
export function usePayment(payment: Payment) {
  const { say, confirm } = useContext(MessageContext)
  const { renew } = useSession()

  const [carried] = useState(() => {
    const holder = holderNow().walletId
    return carryOut(payment, (notice, carried) => {
      // Another holder may have signed in since.
      if (holderNow().walletId === holder) report(notice, carried, { say, confirm, renew })
    })
  })
  // Another tab may have gone on with it meanwhile.
  useEffect(() => returns.add(() => void carried.catchUp()), [carried])
  const state = useSyncExternalStore(carried.onChange, carried.state)
  return { carried, state, rules: carried.rules }
}
