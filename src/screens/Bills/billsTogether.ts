import { carryOut, type CarriedPayment } from '../../payments/carryOut'
import { amountsOf } from '../../payments/nextStep'
import { isKeptPin } from '../../session/holderPin'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { noAnswerText, reasonOf } from '../../shared/messages'
import { listeners } from '../../utils/listeners'
import { billKey, inquireKept } from './keptBills'

export type BillToPay = {
  key: string
  bill: FavoriteRecord
  /** Missing until its amount is known. */
  payment?: CarriedPayment
  /** When a bill of this number was paid last, as far as the holder may not know of it. */
  paidAt?: number
  /** Why it can't be paid, or why its payment was refused. */
  trouble?: string
}

/** How many bills are asked for at the same time, so that a slow one holds up no other. */
const AT_ONCE = 6

const stepOf = ({ payment }: BillToPay) => payment?.state().step
export const sumOf = ({ payment }: BillToPay) => payment && amountsOf(payment.state())?.total
/** It was sent before, and may have been paid. */
export const isInDoubt = (row: BillToPay) => stepOf(row) === 'unknown'
export const isPaid = (row: BillToPay) => stepOf(row) === 'paid'
/** What is due may have been paid already: then it is paid only if the holder marks it. */
export const isDoubtful = (row: BillToPay) => isInDoubt(row) || !!row.paidAt
export const isAsked = ({ payment, trouble }: BillToPay) => !payment && trouble === undefined
export const isPayable = (row: BillToPay) => !!sumOf(row) && !isPaid(row)

/**
 * Bills that are paid with one PIN. Each is a payment of its own, as if it were paid alone: it is kept
 * under its message id until the holder has read what became of it.
 */
export function billsTogether(bills: FavoriteRecord[]) {
  const changes = listeners<void>()
  const distinct = new Map(bills.map((bill) => [billKey(bill), bill]))
  let rows: BillToPay[] = [...distinct].map(([key, bill]) => ({ key, bill }))

  function change(key: string, next: Partial<BillToPay>) {
    rows = rows.map((row) => (row.key === key ? { ...row, ...next } : row))
    changes.tell()
  }

  async function ask({ key, bill }: BillToPay) {
    change(key, { trouble: undefined, payment: undefined, paidAt: undefined })
    const answer = await inquireKept(bill)
    if (answer.outcome !== 'done') return change(key, { trouble: reasonOf(answer) })
    const payment = carryOut(answer.data, (notice) => {
      if (notice.type === 'refused') change(key, { trouble: notice.message })
      if (notice.type === 'unpriced') change(key, { trouble: noAnswerText() })
    })
    await untilIdle(payment)
    const { step, sentAt } = payment.state()
    const wasPaid = step === 'paid'
    if (wasPaid) {
      // The biller may not know of it yet, or this may be the next bill.
      payment.repeat()
      await untilIdle(payment)
    }
    payment.onChange(() => change(key, {}))
    change(key, { payment, paidAt: wasPaid ? sentAt : undefined })
  }

  async function askAll() {
    const waiting = [...rows]
    const askNext = async () => {
      for (let row = waiting.shift(); row; row = waiting.shift()) await ask(row)
    }
    await Promise.all(Array.from({ length: AT_ONCE }, askNext))
  }

  return {
    rows: () => rows,
    onChange: changes.add,
    askAll,
    ask,
    /** Pays those that are named, and gives them in the order of their answers. */
    async pay(keys: string[], pin: string) {
      const answered: string[] = []
      const send = async ({ key, payment }: BillToPay) => {
        change(key, { trouble: undefined })
        payment!.send({ type: 'authorised', pin })
        await untilIdle(payment!)
        answered.push(key)
      }
      const orders = rows.filter((row) => keys.includes(row.key) && isPayable(row))
      // A wrong PIN counts once for every bill, and some of them block the wallet. One that the phone
      // doesn't know is tried on the first bill.
      const isKnown = !pin || (await isKeptPin(pin).catch(() => false))
      const first = isKnown ? undefined : orders.shift()
      if (first) await send(first)
      const refusal = first && rows.find(({ key }) => key === first.key)!.trouble
      if (refusal === undefined) await Promise.all(orders.map(send))
      else
        for (const { key } of orders) {
          // Nobody knows whether it was refused for the PIN: the others were just not paid.
          change(key, { trouble: '' })
          answered.push(key)
        }
      return answered
    },
    /** The holder has read what became of them. */
    async forget() {
      await Promise.all(rows.map(({ payment }) => payment?.forget()))
    },
  }
}

const untilIdle = (payment: CarriedPayment) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (['pricing', 'paying'].includes(payment.state().step)) return
      stop()
      resolve()
    }
    const stop = payment.onChange(look)
    look()
  })
