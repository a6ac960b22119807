import type { Partly } from '../sandbox/overlay'
import type { LoggedRequest } from '../sandbox/requestLog'
import type { Rule } from '../sandbox/rules'
import { startSandbox } from '../sandbox/server'
import type { State } from '../sandbox/state'

/** Starts a sandbox for one road, with functions that call its control endpoints. */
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
    /** The requests to a service or a REST path, or all requests. Oldest first. */
    requests,
    /** All requests that broke their contract since the start, including those before a reset. */
    async breaches() {
      await keepBreaches()
      return breaches
    },
    /** Sets how the next call of a service is answered. `times` is the number of calls, 0 for all. */
    rule: (rule: Partial<Rule> & { name: string }) => call<Rule>('POST', 'rules', rule),
  }
}

export type Sandbox = Awaited<ReturnType<typeof openSandbox>>
