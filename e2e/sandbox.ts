import type { Partly } from '../sandbox/overlay'
import type { LoggedRequest } from '../sandbox/requestLog'
import type { Rule } from '../sandbox/rules'
import { startSandbox } from '../sandbox/server'
import type { State } from '../sandbox/state'

/** Starts a middleware for one road alone; the road steers it through the same doors as anybody. */
export const openSandbox = async (clientDir?: string) => {
  const { url, close } = await startSandbox({ port: 0, clientDir })
  const call = async <T>(method: string, path: string, body?: object): Promise<T> => {
    const answer = await fetch(`${url}/sandbox/${path}`, { method, body: JSON.stringify(body) })
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`)
    return answer.json()
  }
  const requests = (name = '') =>
    call<LoggedRequest[]>('GET', `requests${name && `?name=${encodeURIComponent(name)}`}`)
  const breaches: string[] = []
  const keepBreaches = async () =>
    breaches.push(...(await requests()).flatMap(({ breach }) => breach ?? []))
  return {
    url,
    close,
    state: () => call<State>('GET', 'state'),
    patch: (state: Partly<State>) => call<State>('PATCH', 'state', state),
    async reset(state?: Partly<State>) {
      await keepBreaches()
      return call<State>('POST', 'reset', state)
    },
    /** What arrived for a service or REST path, or everything; the oldest first. */
    requests,
    /** What the client has sent wrongly since the start, resets included. */
    async breaches() {
      await keepBreaches()
      return breaches
    },
    /** Settles how the next call of a service is answered (`times`: how many, 0 for all). */
    rule: (rule: Partial<Rule> & { name: string }) => call<Rule>('POST', 'rules', rule),
  }
}

export type Sandbox = Awaited<ReturnType<typeof openSandbox>>
