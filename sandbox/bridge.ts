import { makeCall } from './call'
import { decrypt } from './cipher'
import { authorise } from './credentials'
import { envelope, refuse, Refusal, Reply } from './define'
import { HttpError, parseRecord, type Incoming } from './http'
import { respond } from './respond'
import type { Sandbox } from './sandbox'
import { InBothLanguages, isBoth } from './texts'
import { isExpired, readToken } from './tokens'

type MWRequest = {
  method: string
  apiName: string
  params: string | null
  extras?: Record<string, unknown>
  loginLogs?: unknown
}

/** Clients renew their token when the body itself says this; the same words in `data` do nothing. */
const expired = {
  ...envelope(null, 'Expired User Token', false),
  Response: -1,
  Msg: 'Expired User Token, please renew it',
}

/** The body of a reply. An answer that is a whole body goes out as it is. */
function wrap(answer: string) {
  const { succeeded, Msg, Response } = Object(JSON.parse(answer))
  return succeeded === undefined ? JSON.stringify(envelope(answer, Msg, Response > 0)) : answer
}

/** The parameters, or null when they are not what clients agree to send: a flat record of texts. */
function openParams(encrypted: string | null): Record<string, string> | null {
  try {
    const params = JSON.parse(decrypt(encrypted ?? '') ?? 'null')
    const isRecord = typeof params === 'object' && !Array.isArray(params)
    return isRecord && Object.values(params).every((value) => typeof value === 'string')
      ? params
      : null
  } catch {
    return null
  }
}

/** The service bridge: one address for all services, named and encrypted in the body. */
export function serveBridge(sandbox: Sandbox, door: 'private' | 'public', incoming: Incoming) {
  const { query, headers } = incoming
  const token = readToken(headers.authorization)
  const request = parseRecord(incoming.body).requestObj as MWRequest | undefined
  if (!request?.apiName) throw new HttpError(400, 'The body has no requestObj with an apiName')
  const { method, apiName: name } = request
  const extras = request.extras ?? {}
  const opened = openParams(request.params)
  const params = opened ?? {}

  const call = makeCall(sandbox, token, { params, query, headers }, () => {
    if (door === 'private' && extras.isUserToken !== true)
      refuse(`"${name}" acts for the signed-in user, which needs the flag isUserToken`)
  })

  function perform() {
    const service = sandbox.services[door].get(name)
    if (!service) return refuse(`There is no ${door} service "${name}"`)
    if (!opened) refuse('The parameters are not encrypted as agreed')
    if (door === 'public' || extras.isUserToken !== true) return service(call)
    call.authorised = authorise(call.wallet, params, extras)
    return service(call)
  }

  function work() {
    if (!token && door === 'public') throw new HttpError(401, 'The token is not valid')
    if (door === 'private' && (!token || isExpired(token, sandbox.state)))
      return JSON.stringify(expired)
    const { payments } = sandbox.state
    const messageId = params.MSGGUID || params.MsgGUID
    const payment = messageId && token && `${token.subject}/${name}/${messageId}`
    // A payment repeated because its answer was lost has been done already.
    if (payment && payments[payment]) return payments[payment]
    const reply = { Response: 1, Msg: 'Success', Data: null as unknown }
    try {
      const result = perform()
      Object.assign(reply, result instanceof Reply ? result.members : { Data: result ?? null })
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      Object.assign(reply, { Response: error.response, Msg: error.text })
    }
    const answer = JSON.stringify(reply, (_, value) => {
      if (value instanceof InBothLanguages) return value.text
      return isBoth(value) ? value[call.language] : value
    })
    if (payment && reply.Response > 0) payments[payment] = answer
    return answer
  }

  return respond(
    sandbox,
    {
      door,
      name,
      method,
      params: opened,
      extras: request.extras ?? null,
      loginLogs: request.loginLogs ?? null,
      query,
      headers,
    },
    work,
    wrap,
  )
}
