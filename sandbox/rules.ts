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
export function readRule(body: unknown): Rule | string {
  const rule = { times: 1, ...(body as Partial<Rule>) }
  if (typeof rule.name !== 'string' || !rule.name) return '"name" must name a service or a path'
  if (!Number.isInteger(rule.times) || rule.times < 0) return '"times" must be 0 or more'
  if (rule.http !== undefined && !(rule.http >= 200 && rule.http <= 599))
    return '"http" must be a status from 200 to 599'
  if (rule.delayMs !== undefined && !(rule.delayMs >= 0)) return '"delayMs" must be 0 or more'
  if (rule.drop !== undefined && !['before', 'after'].includes(rule.drop))
    return '"drop" must be "before" or "after"'
  return { ...rule, name: endpointName(rule.name) }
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
