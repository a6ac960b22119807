import { breach } from './define'
import type { State } from './state'

/** Parameters that may differ when a payment is repeated: they don't say what is paid. */
const notCompared = new Set(['MSGGUID', 'MsgGUID', 'Password', 'PIN', 'UserPIN', 'LanguageID'])

/**
 * Makes payments idempotent. A client that got no answer repeats the payment under the same message id, and
 * gets the answer of the first one. A refused payment may be tried again under its id. Another payment under a
 * used id is a breach.
 */
export function answerOnce(
  { payments }: State,
  number: string,
  name: string,
  params: Record<string, string>,
  work: () => { answer: string; isDone: boolean },
) {
  const id = params.MSGGUID || params.MsgGUID
  if (!id) return work().answer
  const key = `${number}/${id}`
  const request = JSON.stringify([
    name,
    Object.entries(params).filter(([name]) => !notCompared.has(name)),
  ])
  const done = payments[key]
  if (done && done.request !== request) breach(`The message id ${id} belongs to another request`)
  if (done) return done.answer
  const { answer, isDone } = work()
  if (isDone) payments[key] = { request, answer }
  return answer
}
