import { makeCall } from './call'
import { decrypt } from './cipher'
import { findBreach, openMembers, type Sent } from './contract'
import { authorise } from './credentials'
import { emptyReply, envelope, Reply, type Refusal } from './define'
import { HttpError, parseRecord, type Incoming } from './http'
import { withRollback } from './ledger'
import { answerOnce } from './messageIds'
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

/** The reply that makes a client renew its token. It must be the body itself, not its member `data`. */
const expired = {
  ...envelope(null, 'Expired User Token', false),
  Response: -1,
  Msg: 'Expired User Token, please renew it',
}

/** Wraps a service's answer in an envelope, unless it has one already. */
function wrap(answer: string) {
  if (answer === 'null') return JSON.stringify(envelope(answer))
  const { succeeded, Msg, Response, IsSuccess = Response > 0 } = Object(JSON.parse(answer))
  return succeeded === undefined ? JSON.stringify(envelope(answer, Msg, IsSuccess)) : answer
}

/** Decrypts the parameters. Null if they are no encrypted record. */
function openParams(encrypted: string | null): Record<string, string> | null {
  try {
    const params = JSON.parse(decrypt(encrypted ?? '') ?? 'null')
    return typeof params === 'object' && !Array.isArray(params) ? params : null
  } catch {
    return null
  }
}

const isEmpty = (data: unknown) => data == null || (Array.isArray(data) && !data.length)

/** Serves the bridge. All services share one URL, and the body has their name and encrypted parameters. */
export function serveBridge(sandbox: Sandbox, api: 'private' | 'public', incoming: Incoming) {
  const { query, headers } = incoming
  const token = readToken(headers.authorization, sandbox.state)
  const request = parseRecord(incoming.body).requestObj as MWRequest | undefined
  if (!request?.apiName) throw new HttpError(400, 'The body has no requestObj with an apiName')
  const { method, apiName: name, extras = {}, loginLogs = null } = request
  const sent = openParams(request.params)
  const service = sandbox.services[api].get(name)

  const isOver = api === 'private' && (!token || isExpired(token, sandbox.state))

  const breach = !service
    ? `There is no ${api} service "${name}"`
    : !sent
      ? 'The parameters are not encrypted as agreed'
      : findBreach(service.contract, sent, api === 'private' ? extras : null)

  const params = service && sent && !breach ? openMembers(service.contract, sent) : {}
  const call = makeCall(sandbox, token, { params, headers })

  // `Data` is in the language that the call asks for, `Msg` in the phone's language.
  const write = ({ Msg = 'Success', ...members }: Sent) =>
    JSON.stringify(
      { Response: 1, Msg: isBoth(Msg) ? Msg[call.phoneLanguage] : Msg, Data: null, ...members },
      (_, value) => {
        if (value instanceof InBothLanguages) return value.text
        return isBoth(value) ? value[call.language] : value
      },
    )

  function perform() {
    const result = withRollback(() => service!.answer(call))
    if (result === emptyReply) return { answer: 'null', isDone: true }
    const members: Sent = result instanceof Reply ? result.members : { Data: result ?? null }
    const isDone = !('Response' in members) || Number(members.Response) > 0
    const { success } = service!
    const isJudgedByData = success === 'list' || (success === 'data' && !isEmpty(members.Data))
    return { answer: write({ ...(isJudgedByData && { Response: 0 }), ...members }), isDone }
  }

  function work() {
    if (api === 'public') {
      if (!token) throw new HttpError(401, 'The token is not valid')
      return perform().answer
    }
    if (isOver) return JSON.stringify(expired)
    call.authorised = authorise(call.wallet, params, extras)
    return answerOnce(sandbox.state, call.wallet.number, name, params, perform)
  }

  const usualRefusal = service?.success === 'one' ? 2 : 0
  const refused = ({ response = usualRefusal, text }: Refusal) =>
    write({ Response: response, Msg: text })

  return respond(
    sandbox,
    {
      api,
      name,
      method,
      params: sent && { ...sent, ...params },
      extras: request.extras ?? null,
      loginLogs,
      query,
      headers,
      // With an expired token it is no breach: the client renews the token and repeats the call.
      unencrypted: [],
      breach: isOver ? null : breach,
    },
    { work, refused, wrap },
  )
}
