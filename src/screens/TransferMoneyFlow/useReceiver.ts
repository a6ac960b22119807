import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Answer } from '../../services/core/answer'
import type { LookupItem } from '../../services/lookups'
import { getReceiverPurposes } from '../../services/participants'
import { holderNow } from '../../store/store'

type Purposes = Promise<Answer<LookupItem[]>>

/** So long after the last letter a receiver counts as typed. */
const SETTLED_MS = 500

/**
 * Finds the receiver of a transfer, and what the money may be for, as soon as the receiver is typed. An
 * answer counts for the receiver that it was asked for and for no other.
 */
export function useReceiver(name: string, house: string | undefined, isReady: boolean) {
  const receiver = JSON.stringify([name, house])
  const asked = useRef<{ receiver: string; purposes: Purposes }>(undefined)
  const [missing, setMissing] = useState('')

  const findPurposes = (): Purposes => {
    if (asked.current?.receiver === receiver) return asked.current.purposes
    const purposes = getReceiverPurposes(holderNow().walletId ?? '', name, house ?? '')
    const own = { receiver, purposes }
    asked.current = own
    void purposes.then(({ outcome }) => {
      // Whoever was not found may be there at the next try.
      if (outcome !== 'done' && asked.current === own) asked.current = undefined
      if (outcome === 'refused') setMissing(receiver)
      if (outcome === 'done') setMissing((before) => (before === receiver ? '' : before))
    })
    return purposes
  }

  const look = useEffectEvent(() => void findPurposes())
  useEffect(() => {
    if (!isReady) return
    const timer = setTimeout(() => look(), SETTLED_MS)
    return () => clearTimeout(timer)
  }, [receiver, isReady])

  return { findPurposes, isMissing: missing === receiver }
}
