import { endpointName } from './endpointName'

/** How the next calls of one service or endpoint are answered. */
export type Rule = {
  name: string
  /** How many calls; 0 stands until the reset. */
  times: number
  reply?: unknown
  http?: number
  delayMs?: number
  /** Cuts the connection, before or after the work is done. */
  drop?: 'before' | 'after'
}

/** The rule in a request, or a text that says what is wrong with it. */
export function readRule(body: Record<string, unknown>): Rule | string {
  // Some programs write null for what they leave out; as a reply it is a body like any other.
  const given = Object.entries(body).filter(([name, value]) => value !== null || name === 'reply')
  const rule = { times: 1, ...Object.fromEntries(given) } as Rule
  const { name, times, http = 200, delayMs = 0, drop = 'before' } = rule
  if (typeof name !== 'string' || !name) return '"name" must name a service or a path'
  if (!Number.isInteger(times) || times < 0) return '"times" must be 0 or more'
  if (!Number.isInteger(http) || http < 200 || http > 599)
    return '"http" must be a status from 200 to 599'
  if (!Number.isFinite(delayMs) || delayMs < 0) return '"delayMs" must be 0 or more'
  if (!['before', 'after'].includes(drop)) return '"drop" must be "before" or "after"'
  return { ...rule, name: endpointName(name) }
}

export class Rules {
  private rules: Rule[] = []

  add(rule: Rule) {
    this.rules.push(rule)
  }

  /** The rule for a call that has arrived: counted ones in their order, then the latest standing one. */
  take(name: string): Rule | undefined {
    const own = this.rules.filter((rule) => rule.name === name)
    const counted = own.find((rule) => rule.times > 0)
    if (!counted) return own.at(-1)
    if (--counted.times === 0) this.rules.splice(this.rules.indexOf(counted), 1)
    return counted
  }

  clear() {
    this.rules = []
  }
}
