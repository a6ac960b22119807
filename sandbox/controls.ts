import { useCashCode } from './areas/cash'
import { HttpError, json, parseRecord, type Answer, type Incoming } from './http'
import { drawMerchantPage } from './merchantPage'
import { overlay, type Partly } from './overlay'
import { drawPeoplePage } from './peoplePage'
import { endpointName } from './endpointName'
import { readRule, type Rule } from './rules'
import type { Sandbox } from './sandbox'
import type { State } from './state'

const controls: Record<string, (sandbox: Sandbox, incoming: Incoming) => Answer> = {
  'POST reset': (sandbox, { body }) => {
    sandbox.reset(readState(sandbox, body))
    return json(sandbox.state)
  },
  'GET state': ({ state }) => json(state),
  'PATCH state': (sandbox, { body }) => json(overlay(sandbox.state, readState(sandbox, body))),
  'GET requests': (sandbox, { query: { name } }) =>
    json(sandbox.log.list(name ? existingName(sandbox, name) : null)),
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

/** Refuses the name of a service or endpoint that doesn't exist, since a test would never see a call of it. */
function existingName(sandbox: Sandbox, asked: string) {
  const name = endpointName(asked)
  if (!sandbox.contractsOf(name).length)
    throw new HttpError(400, `There is no service or path "${name}"`)
  return name
}

/** Refuses a rule that can't match any call. */
function checkRule(sandbox: Sandbox, { name, params = {} }: Rule) {
  const contracts = sandbox.contractsOf(existingName(sandbox, name))
  const takes = (member: string) =>
    contracts.some(({ isOpen, members }) => isOpen || members.some(({ name }) => name === member))
  const unknown = Object.keys(params).find((member) => !takes(member))
  if (unknown) throw new HttpError(400, `"${name}" is sent no "${unknown}"`)
}

/** Reads a partial state and refuses members that don't exist. */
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
 * The endpoints by which tests control the sandbox. They can read and change everything, so only programs on
 * this machine may call them. The checks of the headers stop pages of other sites, which can send requests to
 * this address from a browser on this machine.
 */
export function serveControls(sandbox: Sandbox, incoming: Incoming): Answer {
  const { host = '', origin, 'sec-fetch-site': site = 'none' } = incoming.headers
  const isLocal = /^(::ffff:)?127\.|^::1$/.test(incoming.client) && loopback.test(host)
  const isOwnPage = !origin || origin === `http://${host}`
  if (!isLocal || !isOwnPage || !['none', 'same-origin'].includes(String(site)))
    throw new HttpError(403, 'The controls are open to this machine only')
  const control = controls[`${incoming.method} ${incoming.path}`]
  if (!control) throw new HttpError(404, `There is no control ${incoming.method} ${incoming.path}`)
  return control(sandbox, incoming)
}
