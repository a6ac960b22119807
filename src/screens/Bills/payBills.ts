import { unknown, type Answer } from '../../services/core/answer'
import { getSecurePinCode } from '../../services/core/deviceStorage'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { store } from '../../store/store'
import { billsInDoubt } from './billsInDoubt'
import { billKey, wayOf, type Due } from './keptBills'

/**
 * Pays bills together, each once however often it was kept, and gives what became of each by its
 * `billKey`, in the order of the answers.
 */
export async function payBills(bills: FavoriteRecord[], dues: Map<string, Due>, pin: string) {
  const outcomes = new Map<string, Answer>()
  const orders = [...new Map(bills.map((bill) => [billKey(bill), bill]))].flatMap(([key, bill]) => {
    const way = wayOf(store.getState(), bill)
    const due = dues.get(key)
    return way && due && due.amount > 0 ? [{ key, pay: () => way.pay(due, pin) }] : []
  })
  const before = await billsInDoubt.ofHolder()
  await billsInDoubt.keep(orders.map(({ key }) => key))

  const send = async ({ key, pay }: (typeof orders)[number]) => {
    const answer = await pay().catch(() => unknown)
    outcomes.set(key, answer)
    // A refusal says nothing about an earlier try.
    const isClear = answer.outcome === 'refused' && !before.includes(key)
    if (answer.outcome === 'done' || isClear) await billsInDoubt.drop(key)
    return answer
  }

  // A wrong PIN counts once for every bill, and some of them block the wallet. One that the phone
  // doesn't know is tried on the first bill.
  const isKnown = !pin || pin === (await getSecurePinCode().catch(() => null))
  if (!isKnown && orders.length > 1) {
    const first = await send(orders.shift()!)
    if (first.outcome === 'refused') {
      for (const { key } of orders) {
        outcomes.set(key, first)
        if (!before.includes(key)) await billsInDoubt.drop(key)
      }
      return outcomes
    }
  }
  await Promise.all(orders.map(send))
  return outcomes
}
