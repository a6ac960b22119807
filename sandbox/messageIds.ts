import { breach } from './define'
import type { State } from './state'

/** What says who asks and in which language, not what is asked. */
const aside = new Set(['MSGGUID', 'MsgGUID', 'Password', 'PIN', 'UserPIN', 'LanguageID'])

/**
 * Answers a payment that was done already as it was answered then, since a client repeats one whose
 * answer was lost. A message id belongs to its request; one that was refused may be tried again.
 */
export function once(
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
    Object.entries(params).filter(([name]) => !aside.has(name)),
  ])
  const done = payments[key]
  if (done && done.request !== request) breach(`The message id ${id} belongs to another request`)
  if (done) return done.answer
  const { answer, isDone } = work()
  if (isDone) payments[key] = { request, answer }
  return answer
}
