import { carryOut, type CarriedPayment } from '../../payments/carryOut'
import { amountsOf } from '../../payments/paymentState'
import { sentPayments } from '../../payments/sentPayments'
import { done, ifCodeOne } from '../../services/core/answer'
import type { FavoriteRecord } from '../../services/favouriteRecord'
import { checkPinAfter, signInAgain } from '../../session/holderPin'
import { endedSessions } from '../../session/logOut'
import { noAnswerText, reasonOf } from '../../shared/messages'
import { listeners } from '../../utils/listeners'
import { billKey, inquireSavedBill } from './savedBills'

export type BillToPay = {
  key: string
  bill: FavoriteRecord
  /** Undefined until the amount is known. */
  payment?: CarriedPayment
  /** When this bill was last paid, if that was within a day. */
  paidAt?: number
  /** Why the inquiry failed or the payment was refused. */
  trouble?: string
}

/** Inquiries that run in parallel, so that a slow one doesn't delay the others. */
const PARALLEL = 6

const phaseOf = ({ payment }: BillToPay) => payment?.state().phase
export const sumOf = ({ payment }: BillToPay) => payment && amountsOf(payment.state())?.total
/** Its payment got no answer, so it may have been paid. */
export const isUnanswered = (row: BillToPay) => phaseOf(row) === 'unknown'
export const isPaid = (row: BillToPay) => phaseOf(row) === 'paid'
/** It may already have been paid, so it isn't selected unless the holder does that. */
export const mayBePaid = (row: BillToPay) => isUnanswered(row) || !!row.paidAt
export const isInquiring = ({ payment, trouble }: BillToPay) => !payment && trouble === undefined
/** Its amount got lost, was refused or wasn't told. */
export const isUnpriced = (row: BillToPay) => !isInquiring(row) && Number.isNaN(sumOf(row) ?? NaN)
export const isPayable = (row: BillToPay) => !!sumOf(row) && !isPaid(row)

/**
 * Pays several bills with one PIN. Each is a payment of its own, with its own message id and outcome, as
 * if it were paid alone.
 */
export function bulkPayment(bills: FavoriteRecord[]) {
  const changes = listeners<void>()
  const distinct = new Map(bills.map((bill) => [billKey(bill), bill]))
  let rows: BillToPay[] = [...distinct].map(([key, bill]) => ({ key, bill }))

  function change(key: string, next: Partial<BillToPay>) {
    rows = rows.map((row) => (row.key === key ? { ...row, ...next } : row))
    changes.tell()
  }

  async function ask({ key, bill }: BillToPay) {
    change(key, { trouble: undefined, payment: undefined, paidAt: undefined })
    const answer = await inquireSavedBill(bill)
    if (answer.outcome !== 'done') return change(key, { trouble: reasonOf(answer) })
    const payment = carryOut(
      answer.data,
      (notice) => {
        if (notice.type === 'refused') change(key, { trouble: notice.message })
        if (notice.type === 'unpriced') change(key, { trouble: noAnswerText() })
      },
      // Bills that are paid together count as paid only with the code 1.
      ifCodeOne,
    )
    await untilIdle(payment)
    // Either the biller hasn't booked that payment yet, or this is the next bill. The holder decides.
    const paidAt = await sentPayments.paidAt(payment.matches)
    if (isPaid({ key, bill, payment })) {
      payment.repeat()
      await untilIdle(payment)
    }
    payment.onChange(() => change(key, {}))
    change(key, { payment, paidAt })
  }

  async function askAll() {
    const waiting = [...rows]
    const askNext = async () => {
      for (let row = waiting.shift(); row; row = waiting.shift()) await ask(row)
    }
    await Promise.all(Array.from({ length: PARALLEL }, askNext))
  }

  return {
    rows: () => rows,
    onChange: changes.add,
    askAll,
    ask,
    /**
     * Pays the bills with these keys. Returns the keys in the order of their answers. The PIN may have been
     * changed on another phone, and the server blocks the wallet after several wrong ones: so the bills go out one
     * by one until the server has accepted it.
     */
    async pay(keys: string[], pin: string) {
      const answered: string[] = []
      const send = async ({ key, payment }: BillToPay) => {
        change(key, { trouble: undefined })
        payment!.send({ type: 'authorised', pin })
        await untilIdle(payment!)
        answered.push(key)
        return rows.find((row) => row.key === key)!
      }
      const session = endedSessions.count
      const waiting = rows.filter((row) => keys.includes(row.key) && isPayable(row))
      let isPinAccepted = !pin
      while (waiting.length && !isPinAccepted) {
        const row = await send(waiting.shift()!)
        isPinAccepted = isPaid(row)
        const check = isPinAccepted
          ? done(undefined)
          : await (isUnanswered(row) ? signInAgain() : checkPinAfter(row.trouble ?? ''))
        // Another holder may have signed in since, and would pay.
        if (session !== endedSessions.count) return answered
        if (check.outcome !== 'done')
          for (const { key } of waiting.splice(0)) {
            change(key, { trouble: reasonOf(check) })
            answered.push(key)
          }
      }
      await Promise.all(waiting.map(send))
      return answered
    },
    /** Call when the holder has read the outcomes. */
    async forget() {
      await Promise.all(rows.map(({ payment }) => payment?.markRead()))
    },
  }
}

const untilIdle = (payment: CarriedPayment) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (['pricing', 'paying'].includes(payment.state().phase)) return
      stop()
      resolve()
    }
    const stop = payment.onChange(look)
    look()
  })
