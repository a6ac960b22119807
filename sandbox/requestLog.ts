import type { IncomingHttpHeaders } from 'node:http'

export type LoggedRequest = {
  at: string
  door: 'private' | 'public' | 'rest'
  /** The service, or the path of a REST call. */
  name: string
  method: string
  params: unknown
  extras: unknown
  loginLogs: unknown
  query: Record<string, string>
  headers: IncomingHttpHeaders
  /** The texts of a REST call that came without encryption, by their names. */
  inClear: string[]
  /** What the client did wrong, if anything. */
  breach: string | null
  /** The `MWResponse` or REST body that was sent back; null while there is none. */
  answer: unknown
}

const MAX_ROWS = 1000

/** What arrived, oldest first. Kept as text, since services go on changing what they are given. */
export class RequestLog {
  private rows: { name: string; request: string; breach: string | null; answer: string }[] = []

  add({ breach, ...request }: Omit<LoggedRequest, 'at' | 'answer'>) {
    const entry = { at: new Date().toISOString(), ...request }
    const row = { name: request.name, request: JSON.stringify(entry), breach, answer: 'null' }
    this.rows.push(row)
    if (this.rows.length > MAX_ROWS) this.rows.shift()
    return row
  }

  list(name: string | null): LoggedRequest[] {
    return this.rows
      .filter((row) => name === null || row.name === name)
      .map(({ request, breach, answer }) => ({
        ...JSON.parse(request),
        breach,
        answer: JSON.parse(answer),
      }))
  }

  clear() {
    this.rows = []
  }
}
