import { useEffect, useState } from 'react'
import { t } from '../../i18n'
import { refused } from '../../services/core/answer'
import type { LookupItem } from '../../services/lookups'
import { getReceiverPurposes } from '../../services/participants'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { holderNow } from '../../store/store'

/** So long after the last letter a receiver counts as typed. */
const SETTLED_MS = 500

const purposesFor = ({ name, destination }: { name: string; destination: string }) =>
  getReceiverPurposes(holderNow().walletId ?? '', name, destination)

/** Finds the receiver of a transfer, and what the money may be for, as soon as the receiver is typed. */
export function useReceiver(name: string, destination = '', isReady: boolean) {
  const [settled, setSettled] = useState({ name: '', destination: '' })
  useEffect(() => {
    const timer = setTimeout(() => setSettled({ name, destination }), SETTLED_MS)
    return () => clearTimeout(timer)
  }, [name, destination])

  const isSettled = settled.name === name && settled.destination === destination
  const answer = useAnswer(purposesFor, settled, { isReady: isReady && isSettled })
  const isMissing = isSettled && !answer.isLoading && answer.trouble?.outcome === 'refused'
  const purposes: Answered<LookupItem[]> = {
    ...answer,
    data: isSettled ? answer.data : undefined,
    isLoading: !isSettled || answer.isLoading,
    trouble: isMissing ? refused(t('TransferMoney.InvalidAlias')) : answer.trouble,
  }
  return { purposes, isMissing }
}
