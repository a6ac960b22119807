import { useCashCode } from './areas/cash'
import { HttpError, json, parseRecord, type Answer, type Incoming } from './http'
import { drawMerchantPage } from './merchantPage'
import { overlay, type Partly } from './overlay'
import { drawPeoplePage } from './peoplePage'
import { endpointName } from './endpointName'
import { readRule, type Rule } from './rules'
import type { Sandbox } from './sandbox'
import type { State } from './state'

const doors: Record<string, (sandbox: Sandbox, incoming: Incoming) => Answer> = {
  'POST reset': (sandbox, { body }) => {
    sandbox.reset(readState(sandbox, body))
    return json(sandbox.state)
  },
  'GET state': ({ state }) => json(state),
  'PATCH state': (sandbox, { body }) => json(overlay(sandbox.state, readState(sandbox, body))),
  'GET requests': (sandbox, { query: { name } }) =>
    json(sandbox.log.list(name ? known(sandbox, name) : null)),
  'POST rules': (sandbox, { body }) => {
    const rule = readRule(parseRecord(body))
    if (typeof rule === 'string') throw new HttpError(400, rule)
    checkRule(sandbox, rule)
    sandbox.rules.add(rule)
    return json(rule)
  },
  'GET merchants': ({ state }) => ({
    headers: { 'content-type': 'text/html; charset=utf-8' },
    body: drawMerchantPage(state),
  }),
  'GET people': ({ state }) => ({
    headers: { 'content-type': 'text/html; charset=utf-8' },
    body: drawPeoplePage(state),
  }),
  'POST cash': ({ state }, { body }) =>
    json(useCashCode(state, String(parseRecord(body).code ?? ''))),
}

/** The name of a service or endpoint that there is, so that no test waits for another one. */
function known(sandbox: Sandbox, asked: string) {
  const name = endpointName(asked)
  if (!sandbox.contractsOf(name).length)
    throw new HttpError(400, `There is no service or path "${name}"`)
  return name
}

/** Refuses a rule for calls that can't come. */
function checkRule(sandbox: Sandbox, { name, params = {} }: Rule) {
  const contracts = sandbox.contractsOf(known(sandbox, name))
  const takes = (member: string) =>
    contracts.some(({ isOpen, members }) => isOpen || members.some(({ name }) => name === member))
  const unknown = Object.keys(params).find((member) => !takes(member))
  if (unknown) throw new HttpError(400, `"${name}" is sent no "${unknown}"`)
}

/** A partial state of members that there are. */
function readState({ state }: Sandbox, body: Buffer): Partly<State> {
  const partial: Partly<State> = parseRecord(body)
  const check = (name: string, known: object | undefined, given: object = {}) => {
    const unknown = Object.keys(given).find((member) => !Object.hasOwn(known ?? {}, member))
    if (unknown) throw new HttpError(400, `There is no "${unknown}" in ${name}`)
  }
  check('the state', state, partial)
  check('wallets', state.wallets, partial.wallets)
  for (const [number, wallet] of Object.entries(partial.wallets ?? {}))
    check(`wallet ${number}`, state.wallets[number], wallet)
  return partial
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
