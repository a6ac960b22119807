import { endpointName } from './endpointName'

/** How the next calls of one service or endpoint are answered. */
export type Rule = {
  name: string
  /** How many calls; 0 stands until the reset. */
  times: number
  /** Only calls with these parameters. */
  params?: Record<string, unknown>
  reply?: unknown
  http?: number
  /** Does the work before it answers with `reply` or `http`. */
  isDone?: boolean
  /** Begins the work late, or answers late. */
  startMs?: number
  delayMs?: number
  /** Cuts the connection, before or after the work is done. */
  drop?: 'before' | 'after'
}

const isTime = (value: unknown) => Number.isFinite(value) && Number(value) >= 0
const isRecord = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** What each member must be. */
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
  startMs: [isTime, 'be 0 or more'],
  delayMs: [isTime, 'be 0 or more'],
  drop: [(drop) => ['before', 'after'].includes(String(drop)), 'be "before" or "after"'],
}

/** The rule in a request, or a text that says what is wrong with it. */
export function readRule(body: Record<string, unknown>): Rule | string {
  // Some programs write null for what they leave out; as a reply it is a body like any other.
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

  /** The rule for a call that has arrived: counted ones in their order, then the latest standing one. */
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
