import { useCashCode } from './areas/cash'
import { HttpError, json, parseRecord, type Answer, type Incoming } from './http'
import { drawMerchantPage } from './merchantPage'
import { overlay } from './overlay'
import { endpointName } from './endpointName'
import { readRule } from './rules'
import type { Sandbox } from './sandbox'

const doors: Record<string, (sandbox: Sandbox, incoming: Incoming) => Answer> = {
  'POST reset': (sandbox, { body }) => {
    sandbox.reset(parseRecord(body))
    return json(sandbox.state)
  },
  'GET state': ({ state }) => json(state),
  'PATCH state': ({ state }, { body }) => json(overlay(state, parseRecord(body))),
  'GET requests': (sandbox, { query: { name } }) =>
    json(sandbox.log.list(name ? known(sandbox, name) : null)),
  'POST rules': (sandbox, { body }) => {
    const rule = readRule(parseRecord(body))
    if (typeof rule === 'string') throw new HttpError(400, rule)
    known(sandbox, rule.name)
    sandbox.rules.add(rule)
    return json(rule)
  },
  'GET merchants': ({ state }) => ({
    headers: { 'content-type': 'text/html; charset=utf-8' },
    body: drawMerchantPage(state),
  }),
  'POST cash': ({ state }, { body }) =>
    json(useCashCode(state, String(parseRecord(body).code ?? ''))),
}

/** The name of a service or endpoint that there is, so that no test waits for another one. */
function known({ services, endpoints }: Sandbox, asked: string) {
  const name = endpointName(asked)
  const isEndpoint = [...endpoints.keys()].some((endpoint) => endpoint.split(' ')[1] === name)
  if (!isEndpoint && !services.private.has(name) && !services.public.has(name))
    throw new HttpError(400, `There is no service or path "${name}"`)
  return name
}

const loopback = /^(localhost|127(\.\d+){3}|\[::1\])(:\d+)?$/

/**
 * The doors for tests and testers. They show and change everything, so they open only to programs
 * on this machine: a page of another site may reach this address through its visitor's browser.
 */
export function serveDoor(sandbox: Sandbox, incoming: Incoming): Answer {
  const { host = '', origin, 'sec-fetch-site': site = 'none' } = incoming.headers
  const isLocal = /^(::ffff:)?127\.|^::1$/.test(incoming.client) && loopback.test(host)
  const isOwnPage = !origin || origin === `http://${host}`
  if (!isLocal || !isOwnPage || !['none', 'same-origin'].includes(String(site)))
    throw new HttpError(403, 'The doors are open to this machine only')
  const door = doors[`${incoming.method} ${incoming.path}`]
  if (!door) throw new HttpError(404, `There is no door ${incoming.method} ${incoming.path}`)
  return door(sandbox, incoming)
}
