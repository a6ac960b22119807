import type { IncomingHttpHeaders } from 'node:http'

export type LoggedRequest = {
  at: string
  api: 'private' | 'public' | 'rest'
  /** The service, or the path of a REST call. */
  name: string
  method: string
  params: unknown
  extras: unknown
  loginLogs: unknown
  query: Record<string, string>
  headers: IncomingHttpHeaders
  /** Names of the parameters of a REST call that were not encrypted. */
  unencrypted: string[]
  /** How the call breaks the contract, or null. */
  breach: string | null
  /** The `MWResponse` or the REST body that was sent back. Null until then. */
  answer: unknown
}

const MAX_ROWS = 1000

/** The requests received, oldest first. Stored as text, since handlers may change the objects later. */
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
