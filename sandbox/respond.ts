import { setTimeout as sleep } from 'node:timers/promises'
import { Breach, envelope, Refusal } from './define'
import { jsonText, type Answer } from './http'
import type { LoggedRequest } from './requestLog'
import type { Rule } from './rules'
import type { Sandbox } from './sandbox'

type Work = {
  /** Runs the handler and returns its answer as JSON. */
  work: () => string
  /** Returns the answer to a refused call as JSON. */
  refused: (refusal: Refusal) => string
  /** Wraps an answer in the response's body. */
  wrap?: (answer: string) => string
}

/**
 * Logs a call and answers it, as a matching rule says if there is one. A call that breaks its contract is
 * logged as a breach, and its handler is not run.
 */
export async function respond(
  { log, rules }: Sandbox,
  request: Omit<LoggedRequest, 'at' | 'answer'>,
  { work, refused, wrap = (answer) => answer }: Work,
): Promise<Answer> {
  const breach = request.breach && `${request.name}: ${request.breach}`
  const row = log.add({ ...request, breach })

  function perform() {
    try {
      if (breach) throw new Breach(breach, 0)
      return work()
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      if (error instanceof Breach) row.breach ??= `${request.name}: ${error.message}`
      return refused(error)
    }
  }

  const rule: Partial<Rule> = rules.take(request.name, Object(request.params)) ?? {}
  const { reply, http = 200, isDone, isRepeated, startMs, delayMs, drop } = rule
  const isPlayed = reply !== undefined || http >= 300
  if (startMs) await sleep(startMs)
  if (isRepeated) perform()
  let answer = isDone || drop === 'after' || !(isPlayed || drop) ? perform() : ''
  if (isPlayed)
    answer = JSON.stringify(reply === undefined ? envelope(null, `HTTP ${http}`, false) : reply)
  if (delayMs) await sleep(delayMs)
  if (drop) return null
  row.answer = answer
  return jsonText(wrap(answer), http)
}
