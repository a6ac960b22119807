import { settings } from '../src/settings'
import { serveBridge } from './bridge'
import { serveRest } from './rest'
import type { Sandbox } from './sandbox'

/** Answers a `fetch` of the client without a connection, for tests that make thousands of calls. */
export async function answerDirectly(sandbox: Sandbox, address: string, init: RequestInit = {}) {
  const [path, search] = address.slice(settings.API_URL.length).split('?')
  const { Authorization: authorization } = init.headers as Record<string, string>
  const incoming = {
    method: init.method ?? 'GET',
    path: path!,
    query: Object.fromEntries(new URLSearchParams(search)),
    headers: { authorization },
    client: '',
    body: Buffer.from((init.body as string) ?? ''),
  }
  const api = /^MWBridge\/(Private|Public)$/.exec(path!)?.[1]?.toLowerCase()
  const answer = await (api
    ? serveBridge(sandbox, api as 'private' | 'public', incoming)
    : serveRest(sandbox, incoming))
  return new Response(answer!.body as string, { status: answer!.status })
}
