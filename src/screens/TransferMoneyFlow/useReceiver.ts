import { useEffect, useState } from 'react'
import { t } from '../../i18n'
import { refused } from '../../services/core/answer'
import type { LookupItem } from '../../services/lookups'
import { getReceiverPurposes } from '../../services/participants'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { holderNow } from '../../store/store'

const DEBOUNCE_MS = 500

const purposesFor = ({ name, destination }: { name: string; destination: string }) =>
  getReceiverPurposes(holderNow().walletId ?? '', name, destination)

/** Checks the receiver of a transfer while it is typed, and loads the purposes to choose from. */
export function useReceiver(name: string, destination = '', isReady: boolean) {
  const [debounced, setDebounced] = useState({ name: '', destination: '' })
  useEffect(() => {
    const timer = setTimeout(() => setDebounced({ name, destination }), DEBOUNCE_MS)
    return () => clearTimeout(timer)
  }, [name, destination])

  const isCurrent = debounced.name === name && debounced.destination === destination
  const answer = useAnswer(purposesFor, debounced, { isReady: isReady && isCurrent })
  const isMissing = isCurrent && !answer.isLoading && answer.trouble?.outcome === 'refused'
  const purposes: Answered<LookupItem[]> = {
    ...answer,
    data: isCurrent ? answer.data : undefined,
    isLoading: !isCurrent || answer.isLoading,
    trouble: isMissing ? refused(t('TransferMoney.InvalidAlias')) : answer.trouble,
  }
  return { purposes, isMissing }
}
