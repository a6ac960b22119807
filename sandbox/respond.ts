import { setTimeout as sleep } from 'node:timers/promises'
import { Breach, envelope, Refusal } from './define'
import { jsonText, type Answer } from './http'
import type { LoggedRequest } from './requestLog'
import type { Rule } from './rules'
import type { Sandbox } from './sandbox'

type Work = {
  /** Does what was asked and gives the answer as JSON text. */
  work: () => string
  /** The answer to a call that was refused. */
  refused: (refusal: Refusal) => string
  /** Makes a body of an answer. */
  wrap?: (answer: string) => string
}

/**
 * Logs a call and answers it, as its rule says if it has one. A call that breaks its contract is
 * kept as a breach, and no work is done for it.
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
  const { reply, http = 200, isDone, startMs, delayMs, drop } = rule
  const isPlayed = reply !== undefined || http >= 300
  if (startMs) await sleep(startMs)
  let answer = isDone || drop === 'after' || !(isPlayed || drop) ? perform() : ''
  if (isPlayed)
    answer = JSON.stringify(reply === undefined ? envelope(null, `HTTP ${http}`, false) : reply)
  if (delayMs) await sleep(delayMs)
  if (drop) return null
  row.answer = answer
  return jsonText(wrap(answer), http)
}
