import type { IncomingHttpHeaders, IncomingMessage } from 'node:http'

export type Incoming = {
  method: string
  /** The path below the prefix of the route that serves it. */
  path: string
  query: Record<string, string>
  headers: IncomingHttpHeaders
  /** The caller's IP address. */
  client: string
  body: Buffer
}

/** `null` closes the connection without a response. */
export type Answer = {
  status?: number
  headers?: Record<string, string>
  body?: string | Uint8Array
} | null

export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message)
  }
}

export const jsonText = (body: string, status = 200): Answer => ({
  status,
  headers: { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' },
  body,
})

export const json = (value: unknown, status?: number) => jsonText(JSON.stringify(value), status)

const MAX_BODY = 100_000_000

export async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = []
  let size = 0
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length
    if (size > MAX_BODY) throw new HttpError(413, 'The request is too large')
    chunks.push(chunk)
  }
  return Buffer.concat(chunks)
}

/** Parses a body as a JSON record. An empty body gives an empty record. */
export function parseRecord(body: Buffer): Record<string, unknown> {
  const value = parse(body.toString() || '{}')
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    throw new HttpError(400, 'The body is not a JSON record')
  return value as Record<string, unknown>
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    throw new HttpError(400, 'The body is not JSON')
  }
}
