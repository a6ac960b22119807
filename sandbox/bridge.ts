import { makeCall } from './call'
import { decrypt } from './cipher'
import { findBreach, openMembers, type Sent } from './contract'
import { authorise } from './credentials'
import { envelope, Reply, type Refusal } from './define'
import { HttpError, parseRecord, type Incoming } from './http'
import { settle } from './ledger'
import { once } from './messageIds'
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
  const { succeeded, Msg, Response, IsSuccess = Response > 0 } = Object(JSON.parse(answer))
  return succeeded === undefined ? JSON.stringify(envelope(answer, Msg, IsSuccess)) : answer
}

/** The parameters, or null when they are no encrypted record. */
function openParams(encrypted: string | null): Record<string, string> | null {
  try {
    const params = JSON.parse(decrypt(encrypted ?? '') ?? 'null')
    return typeof params === 'object' && !Array.isArray(params) ? params : null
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
  const { method, apiName: name, extras = {}, loginLogs = null } = request
  const sent = openParams(request.params)
  const service = sandbox.services[door].get(name)

  const isOver = door === 'private' && (!token || isExpired(token, sandbox.state))

  const breach = !service
    ? `There is no ${door} service "${name}"`
    : !sent
      ? 'The parameters are not encrypted as agreed'
      : findBreach(service.contract, sent, door === 'private' ? extras : null)

  const params = service && sent && !breach ? openMembers(service.contract, sent) : {}
  const call = makeCall(sandbox, token, { params, headers })

  // Data comes in the language that was asked for, words for the holder in the phone's.
  const write = ({ Msg = 'Success', ...members }: Sent) =>
    JSON.stringify(
      { Response: 1, Msg: isBoth(Msg) ? Msg[call.phoneLanguage] : Msg, Data: null, ...members },
      (_, value) => {
        if (value instanceof InBothLanguages) return value.text
        return isBoth(value) ? value[call.language] : value
      },
    )

  function perform() {
    const result = settle(() => service!.answer(call))
    const members: Sent = result instanceof Reply ? result.members : { Data: result ?? null }
    const isDone = !('Response' in members) || Number(members.Response) > 0
    return { answer: write(members), isDone }
  }

  function work() {
    if (door === 'public') {
      if (!token) throw new HttpError(401, 'The token is not valid')
      return perform().answer
    }
    if (isOver) return JSON.stringify(expired)
    call.authorised = authorise(call.wallet, params, extras)
    return once(sandbox.state, call.wallet.number, name, params, perform)
  }

  const refused = ({ response, text }: Refusal) => write({ Response: response, Msg: text })

  return respond(
    sandbox,
    {
      door,
      name,
      method,
      params: sent && { ...sent, ...params },
      extras: request.extras ?? null,
      loginLogs,
      query,
      headers,
      // A client whose token is over asks again.
      inClear: [],
      breach: isOver ? null : breach,
    },
    { work, refused, wrap },
  )
}
