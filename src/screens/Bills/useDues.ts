import { useIsFocused } from '@react-navigation/core'
import { useCallback, useEffect, useRef, useState } from 'react'
import { mapAnswer, type Answer } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import type { Fils } from '../../utils/amounts'
import { dueOf, inquireBill } from './inquireBill'
import { billKey, findWay } from './keptBills'

/** What is due, and nothing for a service that is paid in advance: it has a price, and is never overdue. */
async function askDue(bill: FavoriteRecord): Promise<Answer<Fils> | 'none'> {
  const way = await findWay(bill)
  return way?.type === 1 ? mapAnswer(await inquireBill(way, bill.billerNumber), dueOf) : 'none'
}

/**
 * What is due on kept bills, by their `billKey`, each as it comes. Only those that have come into sight
 * are asked for, and again when the holder is back: they may have been paid since.
 */
export function useDues() {
  const [dues, setDues] = useState<ReadonlyMap<string, Answer<Fils> | 'none'>>(new Map())
  const asked = useRef(new Set<string>())
  const inSight = useRef<FavoriteRecord[]>([])

  const see = useCallback((bills: FavoriteRecord[]) => {
    inSight.current = bills
    const pass = asked.current
    for (const bill of bills) {
      const key = billKey(bill)
      if (pass.has(key)) continue
      pass.add(key)
      void askDue(bill).then((due) => {
        if (pass === asked.current) setDues((before) => new Map(before).set(key, due))
      })
    }
  }, [])

  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    asked.current = new Set()
    setDues(new Map())
    see(inSight.current)
  }, [isFocused, see])

  return { dues, see }
}
