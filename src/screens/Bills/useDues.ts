import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { mapAnswer, unknown, type Answer } from '../../services/core/answer'
import { serverLanguageChanged } from '../../services/core/serverLanguageChanged'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { findInquiry } from '../../shared/billers'
import { returns } from '../../shared/returns'
import type { Fils } from '../../utils/amounts'
import { listeners } from '../../utils/listeners'
import { dueOf, inquireBill } from './inquireBill'
import { billKey } from './savedBills'

/** The amount due, or 'none' for a prepaid service, which has a price but no bill. */
type Due = Answer<Fils> | 'none'

export const isLost = (due?: Due) => typeof due === 'object' && due.outcome === 'unknown'

async function askDue(bill: FavoriteRecord): Promise<Due> {
  const inquiry = await findInquiry(bill)
  if (inquiry.outcome !== 'done') return inquiry
  return inquiry.data.type === 1
    ? mapAnswer(await inquireBill(inquiry.data, bill.billerNumber), dueOf)
    : 'none'
}

function duesOfBills() {
  const changes = listeners<void>()
  let dues = new Map<string, Due | undefined>()
  let visible: FavoriteRecord[] = []

  function loadVisible(bills: FavoriteRecord[]) {
    visible = bills
    const current = dues
    for (const bill of bills) {
      const key = billKey(bill)
      if (current.has(key)) continue
      current.set(key, undefined)
      void askDue(bill).then((due) => {
        current.set(key, due)
        changes.tell()
      })
    }
  }
  return {
    onChange: changes.add,
    of: (bill: FavoriteRecord) => dues.get(billKey(bill)),
    isAnyLost: () => [...dues.values()].some(isLost),
    loadVisible,
    reload() {
      dues = new Map()
      changes.tell()
      loadVisible(visible)
    },
  }
}
type Dues = ReturnType<typeof duesOfBills>

/**
 * The amounts due on saved bills. Only visible rows are loaded, and again when the holder comes back to
 * the page, since bills may have been paid meanwhile. After a switch of language that also loads the
 * translated catalogue. Rows read their amount with `useDue`, so that an answer re-renders one row instead
 * of the whole page. `trouble` is set when an amount got no answer.
 */
export function useDues() {
  const [dues] = useState(duesOfBills)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    dues.reload()
    const stops = [returns, serverLanguageChanged].map((event) => event.add(dues.reload))
    return () => stops.forEach((stop) => stop())
  }, [isFocused, dues])
  const isAnyLost = useSyncExternalStore(dues.onChange, dues.isAnyLost)
  return { ...dues, trouble: isAnyLost ? unknown : undefined }
}

/** Undefined while loading. */
export const useDue = (dues: Dues, bill: FavoriteRecord) =>
  useSyncExternalStore(dues.onChange, () => dues.of(bill))
