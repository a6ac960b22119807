import { endpointName } from './endpointName'

/** Changes how the next calls of one service or endpoint are answered. */
export type Rule = {
  name: string
  /** The number of calls that the rule applies to. 0: all calls until the reset. */
  times: number
  /** The rule applies only to calls with these parameters. */
  params?: Record<string, unknown>
  reply?: unknown
  http?: number
  /** Runs the handler before it answers with `reply` or `http`. */
  isDone?: boolean
  /** Runs the handler twice and answers as the second time, like browsers that send a request again by themselves. */
  isRepeated?: boolean
  /** Delays the handler, or the response after it. In milliseconds. */
  startMs?: number
  delayMs?: number
  /** Closes the connection without a response, before or after the handler has run. */
  drop?: 'before' | 'after'
}

const isTime = (value: unknown) => Number.isFinite(value) && Number(value) >= 0
const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** A check of each member, and the end of its error message: `"times" must …`. */
const members: Record<keyof Rule, [isRight: (value: unknown) => boolean, words: string]> = {
  name: [(name) => typeof name === 'string' && name !== '', 'name a service or a path'],
  times: [(times) => Number.isInteger(times) && Number(times) >= 0, 'be 0 or more'],
  params: [isRecord, 'be a record'],
  reply: [() => true, ''],
  http: [
    (status) => Number.isInteger(status) && Number(status) >= 200 && Number(status) <= 599,
    'be a status from 200 to 599',
  ],
  isDone: [(value) => typeof value === 'boolean', 'be true or false'],
  isRepeated: [(value) => typeof value === 'boolean', 'be true or false'],
  startMs: [isTime, 'be 0 or more'],
  delayMs: [isTime, 'be 0 or more'],
  drop: [(drop) => ['before', 'after'].includes(String(drop)), 'be "before" or "after"'],
}

/** Reads a rule from a request's body. Returns an error message if it is wrong. */
export function readRule(body: Record<string, unknown>): Rule | string {
  // Some programs send null for members that they leave out. In `reply` null is a valid value.
  const given = Object.entries(body).filter(([name, value]) => value !== null || name === 'reply')
  const rule = { name: '', times: 1, ...Object.fromEntries(given) } as Rule
  for (const [name, value] of Object.entries(rule)) {
    if (!Object.hasOwn(members, name)) return `A rule has no member "${name}"`
    const [isRight, words] = members[name as keyof Rule]
    if (!isRight(value)) return `"${name}" must ${words}`
  }
  return { ...rule, name: endpointName(rule.name) }
}

export class Rules {
  private rules: Rule[] = []

  add(rule: Rule) {
    this.rules.push(rule)
  }

  /**
   * The rule that applies to a call. Rules with a limited number of calls come first, in their order, then the
   * latest of the unlimited ones.
   */
  take(name: string, sent: Record<string, unknown>): Rule | undefined {
    const isMeant = ({ params = {} }: Rule) =>
      Object.entries(params).every(
        ([member, value]) => JSON.stringify(sent[member]) === JSON.stringify(value),
      )
    const own = this.rules.filter((rule) => rule.name === name && isMeant(rule))
    const counted = own.find((rule) => rule.times > 0)
    if (!counted) return own.at(-1)
    if (--counted.times === 0) this.rules.splice(this.rules.indexOf(counted), 1)
    return counted
  }

  clear() {
    this.rules = []
  }
}
