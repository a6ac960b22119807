import { setTimeout as sleep } from 'node:timers/promises'
import { envelope } from './define'
import { jsonText, type Answer } from './http'
import type { LoggedRequest } from './requestLog'
import type { Rule } from './rules'
import type { Sandbox } from './sandbox'

/**
 * Logs a call and answers it, as its rule says if it has one. `work` does what was asked and gives
 * the answer as JSON text; `wrap` makes a body of an answer.
 */
export async function respond(
  { log, rules }: Sandbox,
  request: Omit<LoggedRequest, 'at' | 'answer'>,
  work: () => string,
  wrap = (answer: string) => answer,
): Promise<Answer> {
  const row = log.add(request)
  const { reply, http = 200, delayMs, drop }: Partial<Rule> = rules.take(request.name) ?? {}
  const isPlayed = reply !== undefined || http >= 300
  let answer = drop === 'after' || !(isPlayed || drop) ? work() : ''
  if (isPlayed)
    answer = JSON.stringify(reply === undefined ? envelope(null, `HTTP ${http}`, false) : reply)
  if (delayMs) await sleep(delayMs)
  if (drop) return null
  row.answer = answer
  return jsonText(wrap(answer), http)
}
