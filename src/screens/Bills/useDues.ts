import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { mapAnswer, type Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import type { Fils } from '../../utils/amounts'
import { listeners } from '../../utils/listeners'
import { dueOf, inquireBill } from './inquireBill'
import { billKey, findWay } from './keptBills'

/** What is due, and nothing for a service that is paid in advance: it has a price, and is never overdue. */
type Due = Answer<Fils> | 'none'

async function askDue(bill: FavoriteRecord): Promise<Due> {
  const way = await findWay(bill)
  return way?.type === 1 ? mapAnswer(await inquireBill(way, bill.billerNumber), dueOf) : 'none'
}

function duesOfBills() {
  const changes = listeners<void>()
  let dues = new Map<string, Due | undefined>()
  let inSight: FavoriteRecord[] = []

  function see(bills: FavoriteRecord[]) {
    inSight = bills
    const pass = dues
    for (const bill of bills) {
      const key = billKey(bill)
      if (pass.has(key)) continue
      pass.set(key, undefined)
      void askDue(bill).then((due) => {
        pass.set(key, due)
        changes.tell()
      })
    }
  }
  return {
    onChange: changes.add,
    of: (bill: FavoriteRecord) => dues.get(billKey(bill)),
    see,
    askAnew() {
      dues = new Map()
      changes.tell()
      see(inSight)
    },
  }
}
type Dues = ReturnType<typeof duesOfBills>

/**
 * What is due on kept bills. Only those that have come into sight are asked for, and again when the
 * holder is back: they may have been paid since. Rows read theirs with `useDue`, so that an answer
 * draws its own row and not the whole page.
 */
export function useDues() {
  const [dues] = useState(duesOfBills)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isFocused) dues.askAnew()
  }, [isFocused, dues])
  return dues
}

/** Nothing until it is known. */
export const useDue = (dues: Dues, bill: FavoriteRecord) =>
  useSyncExternalStore(dues.onChange, () => dues.of(bill))
